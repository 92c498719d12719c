import type { GestureResponderEvent } from "react-native";
import * as buildConfig from "@/core/config/buildConfig";
import { isValidClickEvent } from "./isValidClickEvent";

/** Builds a touch release event whose touch history holds the start position of every finger. */
const release = (identifier: number | undefined, x: number, y: number) =>
  ({
    nativeEvent: { identifier, pageX: x, pageY: y },
    touchHistory: {
      touchBank: [
        { startPageX: 10, startPageY: 10 },
        { startPageX: 200, startPageY: 10 },
      ],
    },
  }) as unknown as GestureResponderEvent;

const withoutHistory = { nativeEvent: { pageX: 80, pageY: 10 } } as GestureResponderEvent;

test.each([
  ["the first finger at rest", true, release(0, 13, 11), true],
  ["the first finger after a swipe", true, release(0, 13, 12), false],
  ["the second finger at rest", true, release(1, 200, 10), true],
  ["the second finger after a swipe", true, release(1, 10, 10), false],
  ["a scroll that takes over", true, release(undefined, Number.NaN, Number.NaN), false],
  ["a press without a touch", true, withoutHistory, true],
  ["a swipe on other platforms is not filtered", false, release(0, 80, 10), true],
])("%s", (_name, isIos, event, isPress) => {
  jest.spyOn(buildConfig, "isIos").mockReturnValue(isIos);
  expect(isValidClickEvent(event)).toBe(isPress);
});
