import { PanResponder } from "react-native";
import { startsInScroller } from "./startsInScroller";

const START = 8;
/** The part of its way, or the speed, from which on letting go opens or closes the sheet. */
const TURNS_FROM = 1 / 3;
const FLICK_SPEED = 0.8;

type Drag = {
  isOpen: boolean;
  /** How far the sheet moves between open and closed. */
  way: number;
  onStart?: () => void;
  onMove: (dy: number) => void;
  /** Tells whether the reader has opened the closed sheet, or closed the open one. */
  onEnd: (isTurned: boolean) => void;
};

/** For the view of a sheet, which a finger drags down while it is open and up while it is closed. */
export function draggable({ isOpen, way, onStart, onMove, onEnd }: Drag) {
  const onward = isOpen ? 1 : -1;
  return PanResponder.create({
    onMoveShouldSetPanResponder: ({ nativeEvent }, { dx, dy }) =>
      onward * dy > Math.max(START, Math.abs(dx)) && !startsInScroller(nativeEvent.target),
    onPanResponderGrant: onStart,
    onPanResponderMove: (_event, { dy }) => onMove(dy),
    // A flick has the last word, also one back.
    onPanResponderRelease: (_event, { dy, vy }) =>
      onEnd(Math.abs(vy) > FLICK_SPEED ? onward * vy > 0 : onward * dy > way * TURNS_FROM),
    onPanResponderTerminate: () => onEnd(false),
  }).panHandlers;
}
