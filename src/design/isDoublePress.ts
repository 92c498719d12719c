import type { GestureResponderEvent } from "react-native";

/** Two presses within INTERVAL milliseconds and DISTANCE points count as a double press. */
const INTERVAL = 500;
const DISTANCE = 20;

let last: { time: number; y: number } | undefined;

/**
 * Records a press on a list row's delete button, and returns true when it is the second press of a
 * double click. The caller ignores that press, which would otherwise delete the next row too.
 */
export function isDoublePress({ timeStamp: time, nativeEvent }: GestureResponderEvent): boolean {
  const y = nativeEvent.pageY;
  const previous = last;
  // A keyboard press has no pointer coordinates and never counts as a double press.
  last = y ? { time, y } : undefined;
  return !!previous && time - previous.time < INTERVAL && Math.abs(y - previous.y) < DISTANCE;
}
