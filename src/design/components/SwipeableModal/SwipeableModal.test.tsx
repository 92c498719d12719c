import { act, render, screen } from "@testing-library/react";
import type { ReactNode } from "react";
import { Text } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { InputModal } from "../InputModal/InputModal";
import { MODAL_ANIMATION_DURATION, SwipeableModal } from "./SwipeableModal";

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
const wrapper = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={metrics}>{children}</SafeAreaProvider>
);

const hide = () => act(() => jest.advanceTimersByTime(MODAL_ANIMATION_DURATION + 50));

test("a hidden sheet reports its closing once and unmounts", () => {
  const close = jest.fn();
  const sheet = (isVisible: boolean) => (
    <SwipeableModal isVisible={isVisible} onClose={close} label="sheet">
      <Text>content</Text>
    </SwipeableModal>
  );
  const { rerender } = render(sheet(true), { wrapper });
  hide();
  expect(screen.getByText("content")).toBeTruthy();
  expect(close).toHaveBeenCalledTimes(0);
  rerender(sheet(false));
  hide();
  expect(close).toHaveBeenCalledTimes(1);
  expect(screen.queryByText("content")).toBeNull();
});

test("an input sheet reports its closing when its screen unmounts first", () => {
  const gone = jest.fn();
  const { unmount } = render(
    <InputModal isVisible setVisibleFalse={() => {}} onModalHide={gone} label="sheet" />,
    { wrapper },
  );
  unmount();
  hide();
  expect(gone).toHaveBeenCalledTimes(1);
});
