import { QueryClient, QueryClientProvider } from "@tanstack/react-query";
import { act, renderHook } from "@testing-library/react";
import type { ReactNode } from "react";
import { useIssueValues } from "./useIssueValues";

const mockGet = jest.fn();
jest.mock("@/core/http/AxiosContext", () => ({ useAxios: () => ({ get: mockGet }) }));

const quote = (issueUrn: string, lastPrice: number) => ({ issueUrn, lastPrice, fullNames: {} });
const answer = (lastPrice: number) => ({ data: { results: [quote("urn:issue:1", lastPrice)] } });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

test("quotes are polled, survive a failure and are not requested without issues", async () => {
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  mockGet.mockResolvedValue(answer(1));
  const { result, rerender } = renderHook(
    ({ urns, live }: { urns: string; live: boolean }) => useIssueValues("test", urns, live),
    { wrapper, initialProps: { urns: "", live: true } },
  );
  const price = () => result.current.data?.[0].lastPrice;

  expect(price()).toBeUndefined();
  await act(() => result.current.refetch());
  await pass(20_000);
  expect(mockGet).not.toHaveBeenCalled();

  rerender({ urns: "urn:issue:1,urn:issue:2", live: true });
  await pass(10);
  expect(mockGet).toHaveBeenCalledWith("issuevalue?issues=urn:issue:1,urn:issue:2");
  expect(price()).toBe(1);

  const log = jest.spyOn(console, "log").mockImplementation();
  mockGet.mockResolvedValueOnce({ data: undefined });
  await pass(15_100);
  expect(log.mock.calls).toEqual([
    expect.arrayContaining(["Caught an error in GroupIssueValuesMapper.map():"]),
  ]);
  log.mockRestore();
  expect(mockGet).toHaveBeenCalledTimes(2);
  expect(price()).toBe(1);

  mockGet.mockResolvedValue(answer(2));
  await pass(15_100);
  expect(price()).toBe(2);

  const urns = "urn:issue:1,urn:issue:2";
  for (const [away, requests] of [
    [5000, 3],
    [60_000, 4],
  ]) {
    rerender({ urns, live: false });
    await pass(away);
    expect(mockGet).toHaveBeenCalledTimes(3);
    rerender({ urns, live: true });
    await pass(10);
    expect(mockGet).toHaveBeenCalledTimes(requests);
  }

  // A different list of securities is requested at once, even if the last response is fresh. The
  // previous quotes stay, also while the requests for the new ones fail.
  mockGet.mockRejectedValue(new Error("Refused"));
  rerender({ urns: "urn:issue:1", live: true });
  expect(price()).toBe(2);
  await pass(10);
  expect(mockGet).toHaveBeenLastCalledWith("issuevalue?issues=urn:issue:1");
  for (let waited = 0; waited < 16_000; waited += 1000) {
    expect(price()).toBe(2);
    await pass(1000);
  }
  mockGet.mockResolvedValue(answer(3));
  await pass(15_100);
  expect(price()).toBe(3);
  client.clear();
});
