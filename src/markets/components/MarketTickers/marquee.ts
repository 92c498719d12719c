import { type ReactNode, useState } from "react";
import { type LayoutChangeEvent, PixelRatio, type StyleProp, type ViewStyle } from "react-native";

/** Milliseconds for which the row stands still before it moves. */
export const START_DELAY = 2000;
/** A change of the width below this fraction keeps the duration, so the animation goes on. */
const TOLERANCE = 0.1;

export type MarqueeProps = {
  /** Drawn a second time behind the first, so that the row has no end. */
  children: (isCopy: boolean) => ReactNode;
  /** Device pixels per millisecond. */
  speed: number;
  style?: StyleProp<ViewStyle>;
};

/** Measures the row and returns the milliseconds that it takes to move by its own width. */
export function useLap(speed: number) {
  const [width, setWidth] = useState(0);
  return {
    duration: PixelRatio.getPixelSizeForLayoutSize(width) / speed,
    onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
      if (Math.abs(layout.width - width) > TOLERANCE * width) setWidth(layout.width);
    },
  };
}
