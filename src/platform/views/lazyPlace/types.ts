import type { ReactNode } from "react";
import type { ScrollViewProps } from "react-native";

/** The events of a ScrollView after which a place inside it may have come into reach. */
export type ScrollHandlers = Pick<
  ScrollViewProps,
  "onScroll" | "onScrollEndDrag" | "onMomentumScrollEnd" | "onContentSizeChange"
>;

export type LazyPlaceProps = {
  /** The distance from the viewport at which the children mount, in screen heights. */
  ahead?: number;
  /** The mounting distance while a browser page is idle, so that slow content renders early. */
  aheadAtRest?: number;
  /** The height of the placeholder before its children mount. */
  height?: number;
  /** Unmounts the children again when they are out of range; `aheadAtRest` is then ignored. */
  isFleeting?: boolean;
  children: ReactNode;
};
