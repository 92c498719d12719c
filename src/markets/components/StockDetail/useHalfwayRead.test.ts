import { renderHook } from "@testing-library/react";
import type { NativeScrollEvent, NativeSyntheticEvent } from "react-native";
import { actionSetReadHalfway } from "@/core/state/user";
import { useHalfwayRead } from "./useHalfwayRead";

const mockDispatch = jest.fn();
jest.mock("react-redux", () => ({ useDispatch: () => mockDispatch }));

const scrolled = (offset: number, visible: number, content: number) =>
  ({
    nativeEvent: {
      contentOffset: { x: 0, y: offset },
      layoutMeasurement: { width: 390, height: visible },
      contentSize: { width: 390, height: content },
    },
  }) as NativeSyntheticEvent<NativeScrollEvent>;

test("a page is counted as read once, when its middle becomes visible", () => {
  const { result } = renderHook(useHalfwayRead);
  result.current(scrolled(399, 600, 2000));
  // A scroll view emits an event with zero sizes if the reader leaves its screen while it is
  // scrolling.
  result.current(scrolled(0, 0, 0));
  expect(mockDispatch).not.toHaveBeenCalled();
  for (const offset of [400, 0, 1400]) result.current(scrolled(offset, 600, 2000));
  expect(mockDispatch.mock.calls).toEqual([[actionSetReadHalfway()]]);
});
