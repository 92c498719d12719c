import { onlineManager } from "@tanstack/react-query";
import { act, fireEvent, render, screen } from "@testing-library/react";
import { OfflineMessageBox } from "./OfflineMessageBox";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());
const connect = (isOnline: boolean) => act(() => onlineManager.setOnline(isOnline));

test("a message that follows the connection is out of reach while there is one", async () => {
  const refresh = jest.fn();
  render(<OfflineMessageBox useNetInfo onRefresh={refresh} />);
  const isInReach = () => screen.queryAllByRole("button").length > 0;
  expect(isInReach()).toBe(false);
  connect(false);
  expect(isInReach()).toBe(true);
  fireEvent.click(screen.getByRole("button"));
  connect(true);
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  expect(refresh).toHaveBeenCalledTimes(1);
  expect(isInReach()).toBe(false);
});
