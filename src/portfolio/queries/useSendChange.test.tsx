import { QueryClient, QueryClientProvider, QueryObserver } from "@tanstack/react-query";
import { renderHook } from "@testing-library/react";
import { RequestError } from "@/core/request/sendRequest";
import { useSendChange } from "./useSendChange";

const answer = (status: number) => ({ status, headers: {}, data: undefined });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ["without an answer", [1, 2, 3], new RequestError("No answer")],
  ["that a gateway gave up", [1, 2, 3], new RequestError("Late", answer(504))],
  ["that was refused", [1, 1, 1], new RequestError("Refused", answer(400))],
])(
  "after a change %s, its list is refetched %j times within 1, 16 and 46 seconds",
  async (_case, expected, error) => {
    const client = new QueryClient();
    const queryFn = jest.fn(async () => "history");
    const queryKey = ["history"];
    client.setQueryData(queryKey, "history");
    const stop = new QueryObserver(client, { queryKey, queryFn, staleTime: 60_000 }).subscribe(
      () => {},
    );
    const { result } = renderHook(() => useSendChange(), {
      wrapper: ({ children }) => (
        <QueryClientProvider client={client}>{children}</QueryClientProvider>
      ),
    });
    await expect(result.current(() => Promise.reject(error), queryKey)).rejects.toBe(error);
    const counts: number[] = [];
    for (const seconds of [1, 15, 30]) {
      await jest.advanceTimersByTimeAsync(seconds * 1000);
      counts.push(queryFn.mock.calls.length);
    }
    expect(counts).toEqual(expected);
    stop();
    client.clear();
  },
);
