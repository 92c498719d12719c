import type { GestureResponderEvent } from "react-native";
import { isIos } from "@/core/config/buildConfig";

/** A touch counts as a swipe once it has moved this many points (horizontal plus vertical). */
const SWIPE_DISTANCE = 5;

type TouchRecord = { startPageX: number; startPageY: number };
/** React Native adds `touchHistory` to responder events, but its types omit the field. */
type EventWithHistory = GestureResponderEvent & {
  touchHistory?: { touchBank?: (TouchRecord | undefined)[] };
};

/**
 * Returns whether a touch that has just ended was a tap. iOS also fires `onPressOut` for swipes and
 * scrolls. A swipe past the first or last page of a pager even fires `onPress` if the app was busy
 * meanwhile, because the pager then hears of it too late.
 */
export function isValidClickEvent(event: EventWithHistory): boolean {
  const touches = isIos() ? event.touchHistory?.touchBank : undefined;
  if (!touches) return true;
  const { identifier, pageX, pageY } = event.nativeEvent;
  const start = touches[Number(identifier)];
  // If the event has no entry in React Native's touch history, the surrounding list has taken over
  // the touch to scroll, so the touch is not a tap.
  if (!start) return false;
  const distance = Math.abs(pageX - start.startPageX) + Math.abs(pageY - start.startPageY);
  return distance < SWIPE_DISTANCE;
}
