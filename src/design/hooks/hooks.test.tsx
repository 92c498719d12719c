import { onlineManager, QueryClient, useQuery } from "@tanstack/react-query";
import { act, renderHook } from "@testing-library/react";
import { reportNetwork } from "@/core/http/network";
import { useDebounce } from "./useDebounce";
import { usePrevious } from "./usePrevious";
import { useRefreshByUser } from "./useRefreshByUser";
import { useRefreshOnFocus } from "./useRefreshOnFocus";
import { useToday } from "./useToday";

const mockFocus = { current: () => {} };
jest.mock("@react-navigation/native", () => {
  const { useEffect } = jest.requireActual("react");
  return {
    useFocusEffect(effect: () => void) {
      mockFocus.current = effect;
      useEffect(effect, [effect]);
    },
  };
});

test("only the second focus refetches, and a changed trigger", () => {
  const refetch = jest.fn();
  const { rerender } = renderHook(
    ({ disabled, trigger }: { disabled: boolean; trigger: number }) =>
      useRefreshOnFocus(refetch, disabled, trigger),
    { initialProps: { disabled: false, trigger: 1 } },
  );
  expect(refetch).toHaveBeenCalledTimes(0);
  mockFocus.current();
  expect(refetch).toHaveBeenCalledTimes(1);
  rerender({ disabled: false, trigger: 2 });
  expect(refetch).toHaveBeenCalledTimes(2);
  rerender({ disabled: true, trigger: 2 });
  mockFocus.current();
  expect(refetch).toHaveBeenCalledTimes(2);
});

test("a failed refresh ends its spinner and reaches the caller", async () => {
  const failure = new Error("offline");
  const { result } = renderHook(() => useRefreshByUser(() => Promise.reject(failure)));
  await act(async () => {
    await expect(result.current.refetchByUser()).rejects.toBe(failure);
  });
  expect(result.current.isRefetchingByUser).toBe(false);
});

test("the reader's refresh is sent even if the device reports no network", async () => {
  reportNetwork(false);
  const queryFn = jest.fn(async () => "news");
  const client = new QueryClient();
  client.mount();
  const { result } = renderHook(() => {
    const query = useQuery({ queryKey: ["list"], queryFn }, client);
    return { query, ...useRefreshByUser(query.refetch) };
  });
  expect(queryFn).not.toHaveBeenCalled();
  await act(() => result.current.refetchByUser());
  expect(result.current.query.data).toBe("news");
  expect(onlineManager.isOnline()).toBe(false);
  client.unmount();
  reportNetwork(true);
});

test("a debounced value updates once its input stops changing", () => {
  jest.useFakeTimers();
  const { result, rerender } = renderHook(({ value }) => useDebounce(value, 300), {
    initialProps: { value: 1 },
  });
  for (const value of [2, 3, 4]) {
    rerender({ value });
    act(() => jest.advanceTimersByTime(100));
  }
  expect(result.current).toBe(1);
  act(() => jest.advanceTimersByTime(200));
  expect(result.current).toBe(4);
  jest.useRealTimers();
});

test("the previous value", () => {
  const { result, rerender } = renderHook(({ value }) => usePrevious(value), {
    initialProps: { value: "a" },
  });
  expect(result.current).toBeUndefined();
  rerender({ value: "b" });
  expect(result.current).toBe("a");
  rerender({ value: "b" });
  expect(result.current).toBe("b");
});

test("the day updates at midnight, and when the app resumes after midnight", () => {
  jest.useFakeTimers({ now: new Date(2026, 0, 1, 23, 59) });
  const { result } = renderHook(useToday);
  expect(result.current).toBe("Thu Jan 01 2026");
  act(() => jest.advanceTimersByTime(60_000));
  expect(result.current).toBe("Fri Jan 02 2026");
  jest.setSystemTime(new Date(2026, 0, 4, 8, 0));
  act(() => void document.dispatchEvent(new Event("visibilitychange")));
  expect(result.current).toBe("Sun Jan 04 2026");
  jest.useRealTimers();
});
