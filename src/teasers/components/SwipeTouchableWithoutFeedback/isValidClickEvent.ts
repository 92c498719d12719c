import type { GestureResponderEvent } from "react-native";
import { isIos } from "@/core/config/buildConfig";

/** From this many points on, across and down together, a touch is a swipe. */
const SWIPE_DISTANCE = 5;

type TouchRecord = { startPageX: number; startPageY: number };
/** The toolkit adds the history of the touches to its events. */
type EventWithHistory = GestureResponderEvent & {
  touchHistory?: { touchBank?: (TouchRecord | undefined)[] };
};

/** On iOS the end of a swipe arrives as the release of a press, and so does a scroll's beginning. */
export function isValidClickEvent(event: EventWithHistory): boolean {
  const touches = isIos() ? event.touchHistory?.touchBank : undefined;
  if (!touches) return true;
  const { identifier, pageX, pageY } = event.nativeEvent;
  const start = touches[Number(identifier)];
  // No finger was lifted: the list has taken over its touch.
  if (!start) return false;
  const distance = Math.abs(pageX - start.startPageX) + Math.abs(pageY - start.startPageY);
  return distance < SWIPE_DISTANCE;
}
