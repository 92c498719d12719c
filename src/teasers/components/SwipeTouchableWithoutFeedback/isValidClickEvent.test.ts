import type { GestureResponderEvent } from "react-native";
import * as buildConfig from "@/core/config/buildConfig";
import { isValidClickEvent } from "./isValidClickEvent";

const release = (x: number, y: number, startsAt?: [number, number]) =>
  ({
    nativeEvent: { pageX: x, pageY: y },
    touchHistory: startsAt && {
      touchBank: [undefined, { startPageX: startsAt[0], startPageY: startsAt[1] }],
    },
  }) as unknown as GestureResponderEvent;

test.each([
  ["iOS", true, release(13, 11, [10, 10]), true],
  ["iOS", true, release(13, 12, [10, 10]), false],
  ["iOS", true, release(80, 10), true],
  ["elsewhere", false, release(80, 10, [10, 10]), true],
])("a release on %s (%#)", (_name, isIos, event, isPress) => {
  jest.spyOn(buildConfig, "isIos").mockReturnValue(isIos);
  expect(isValidClickEvent(event)).toBe(isPress);
});
