import { act, renderHook } from "@testing-library/react";
import { useRestart } from "./useRestart";

const SECOND = 1000;

afterEach(() => jest.useRealTimers());

test("a web view starts anew each time its process ends, unless that is soon after a restart", () => {
  jest.useFakeTimers();
  const onError = jest.fn();
  const { result } = renderHook(() => useRestart(onError));
  const runsAfterEnd = (time: number) => {
    jest.advanceTimersByTime(time);
    act(() => result.current.onProcessEnd());
    return result.current.isRunning;
  };
  expect([0, 40 * SECOND, 40 * SECOND].map(runsAfterEnd)).toEqual([true, true, true]);
  expect(onError).not.toHaveBeenCalled();
  expect(runsAfterEnd(20 * SECOND)).toBe(false);
  expect(onError).toHaveBeenCalledTimes(1);
});
