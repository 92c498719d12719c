import { PanResponder } from "react-native";
import { startsInScroller } from "./startsInScroller";

const START = 8;
/** The part of its way, or the speed, from which on letting go moves the sheet. */
const MOVES_FROM = 1 / 3;
const FLICK_SPEED = 0.8;

type Drag = {
  /** How far the sheet moves between open and closed. */
  way: number;
  onStart?: () => void;
  onMove: (dy: number) => void;
  /** Where the reader sends the sheet; nowhere when it belongs back where it was. */
  onEnd: (direction?: "up" | "down") => void;
};

/** For the view of a sheet, which a finger drags up and down. */
export const draggable = ({ way, onStart, onMove, onEnd }: Drag) =>
  PanResponder.create({
    onMoveShouldSetPanResponder: ({ nativeEvent }, { dx, dy }) =>
      Math.abs(dy) > Math.max(START, Math.abs(dx)) && !startsInScroller(nativeEvent.target),
    onPanResponderGrant: onStart,
    onPanResponderMove: (_event, { dy }) => onMove(dy),
    onPanResponderRelease: (_event, { dy, vy }) => {
      // A flick back has the last word.
      if (Math.abs(vy) > FLICK_SPEED) onEnd(vy < 0 ? "up" : "down");
      else if (Math.abs(dy) > way * MOVES_FROM) onEnd(dy < 0 ? "up" : "down");
      else onEnd();
    },
    onPanResponderTerminate: () => onEnd(),
  }).panHandlers;
