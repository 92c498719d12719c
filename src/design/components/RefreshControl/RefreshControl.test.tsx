import { act, fireEvent, render, screen } from "@testing-library/react";
import { Text } from "react-native";
import { reportNetwork } from "@/core/http/network";
import { spoken } from "../../texts/spoken";
import { RefreshControl } from "./RefreshControl";

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  reportNetwork(true);
  jest.useRealTimers();
});

const list = (refreshing: boolean) => (
  <RefreshControl refreshing={refreshing} onRefresh={jest.fn()}>
    <Text>row</Text>
  </RefreshControl>
);

function pull(): void {
  const target = screen.getByText("row");
  const finger = (pageY: number) => [{ identifier: 0, target, pageX: 0, pageY }];
  fireEvent.touchStart(target, { touches: finger(100), changedTouches: finger(100) });
  fireEvent.touchMove(target, { touches: finger(400), changedTouches: finger(400) });
  fireEvent.touchEnd(target, { touches: [], changedTouches: finger(400) });
}

const isSpinning = () => screen.queryByLabelText(spoken("refresh")) !== null;

/** Reports whether there is a network, and returns whether the list spins some milliseconds later. */
function spinsAfter(isOnline: boolean, time: number): boolean {
  act(() => reportNetwork(isOnline));
  act(() => jest.advanceTimersByTime(time));
  return isSpinning();
}

test("a refresh outlasts a short gap in the network, and a lost one lets the reader pull again", () => {
  const { rerender } = render(list(false));
  pull();
  rerender(list(true));
  expect([spinsAfter(false, 900), spinsAfter(true, 2000)]).toEqual([true, true]);
  expect([spinsAfter(false, 1000), spinsAfter(true, 2000)]).toEqual([false, false]);
  pull();
  expect(isSpinning()).toBe(true);
  rerender(list(false));
  expect(isSpinning()).toBe(false);
});

test("a refresh that is pulled without a network spins until it has ended", () => {
  reportNetwork(false);
  const { rerender } = render(list(false));
  act(() => jest.advanceTimersByTime(2000));
  pull();
  rerender(list(true));
  act(() => jest.advanceTimersByTime(5000));
  expect(isSpinning()).toBe(true);
  rerender(list(false));
  expect(isSpinning()).toBe(false);
});
