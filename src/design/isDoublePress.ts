import type { GestureResponderEvent } from "react-native";

/** Two presses within so many milliseconds and points count as one double press. */
const INTERVAL = 500;
const DISTANCE = 20;

let last: { time: number; y: number } | undefined;

/**
 * Records a press on a button that removes its row, and tells whether it is the second of a double
 * press. That one must be ignored, because the next row has moved under the pointer by then.
 */
export function isDoublePress({ timeStamp: time, nativeEvent }: GestureResponderEvent): boolean {
  const y = nativeEvent.pageY;
  const previous = last;
  // A press with the keyboard has no position, and is always meant.
  last = y ? { time, y } : undefined;
  return !!previous && time - previous.time < INTERVAL && Math.abs(y - previous.y) < DISTANCE;
}
