import { type ReactNode, useState } from "react";
import { type LayoutChangeEvent, PixelRatio, type StyleProp, type ViewStyle } from "react-native";

/** The delay in milliseconds before the ticker strip starts to move. */
export const START_DELAY = 2000;
/**
 * If the ticker strip's width changes by less than this fraction, the change is ignored, so that
 * the animation does not restart.
 */
const TOLERANCE = 0.1;
const DEFAULT_SPEED = 0.1;

export type MarqueeProps = {
  /** The ticker items are rendered twice in a row, so that the looping animation shows no gap. */
  children: (isCopy: boolean) => ReactNode;
  /** The ticker strip's scroll speed in device pixels per millisecond. */
  speed?: number;
  /** The milliseconds for which the strip rests at the start and at the end of each lap. */
  delay?: number;
  /** Whether the strip moves by itself. Otherwise it starts when `playing` changes. */
  autoPlay?: boolean;
  /** When this value changes, the strip starts again from the beginning. */
  playing?: unknown;
  style?: StyleProp<ViewStyle>;
};

/** Counts how often the ticker strip was started, by itself or by a change of `playing`. */
export function useStarts(autoPlay: boolean, playing: unknown): number {
  const [last, setLast] = useState({ playing, starts: autoPlay ? 1 : 0 });
  if (playing !== last.playing) setLast({ playing, starts: last.starts + 1 });
  return last.starts;
}

/** Measures the ticker strip and returns the milliseconds that it takes to scroll its own width. */
export function useLap(speed = DEFAULT_SPEED) {
  const [width, setWidth] = useState(0);
  return {
    duration: PixelRatio.getPixelSizeForLayoutSize(width) / speed,
    onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
      if (Math.abs(layout.width - width) > TOLERANCE * width) setWidth(layout.width);
    },
  };
}
