import type { ReactNode } from "react";
import type { ScrollViewProps } from "react-native";

/** The events of a ScrollView after which a place inside it may have come into reach. */
export type ScrollHandlers = Pick<
  ScrollViewProps,
  "onScroll" | "onScrollEndDrag" | "onMomentumScrollEnd" | "onContentSizeChange"
>;

export type LazyPlaceProps = {
  /** How far outside the screen it counts as reached, in screens. */
  ahead?: number;
  /** How far while nothing scrolls, in a browser: what takes long to make comes then. */
  aheadAtRest?: number;
  /** The room it keeps while it is empty. */
  height?: number;
  /** Its content goes again when the reader is that far away; `aheadAtRest` means nothing then. */
  isFleeting?: boolean;
  children: ReactNode;
};
