import { type ReactNode, useState } from "react";
import { type LayoutChangeEvent, PixelRatio, type StyleProp, type ViewStyle } from "react-native";

/** Milliseconds for which the row stands still before it moves. */
export const START_DELAY = 2000;
/** Of the width: a smaller change, as of a digit more, leaves the pace as it is. */
const TOLERANCE = 0.1;

export type MarqueeProps = {
  /** Drawn a second time behind the first, so that the row has no end. */
  children: (isCopy: boolean) => ReactNode;
  /** Device pixels per millisecond. */
  speed: number;
  style?: StyleProp<ViewStyle>;
};

/** The way that the row goes before it looks as at the start, and the milliseconds for it. */
export function useLap(speed: number) {
  const [width, setWidth] = useState(0);
  return {
    width,
    duration: PixelRatio.getPixelSizeForLayoutSize(width) / speed,
    onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
      if (Math.abs(layout.width - width) > TOLERANCE * width) setWidth(layout.width);
    },
  };
}
