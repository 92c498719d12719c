import { act, renderHook } from "@testing-library/react";
import { useAttentionTimer } from "./useAttentionTimer";

let tellAppState: (state: string) => void;
jest.mock("@/platform/system/appState", () => ({
  getAppState: () => "active",
  onAppStateChange(listener: typeof tellAppState) {
    tellAppState = listener;
    return () => undefined;
  },
}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test("attention counts from ten seconds on, and anew after every absence", () => {
  const onPing = jest.fn();
  const { rerender } = renderHook(
    ({ isActive }) => useAttentionTimer(isActive, undefined, onPing),
    { initialProps: { isActive: true } },
  );
  const pass = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));
  const first = { at: 10, ar: 10, seqNr: 1 };

  pass(9);
  expect(onPing).not.toHaveBeenCalled();
  pass(8);
  expect(onPing.mock.calls).toEqual([[first], [{ at: 15, ar: 5, seqNr: 2 }]]);

  act(() => tellAppState("inactive"));
  pass(3);
  expect(onPing).toHaveBeenLastCalledWith({ at: 20, ar: 5, seqNr: 3 });

  act(() => tellAppState("background"));
  pass(60);
  act(() => tellAppState("active"));
  pass(9);
  expect(onPing).toHaveBeenCalledTimes(3);
  pass(1);
  expect(onPing).toHaveBeenLastCalledWith(first);

  rerender({ isActive: false });
  pass(60);
  expect(onPing).toHaveBeenCalledTimes(4);
});
