import type { ReactNode } from "react";
import type { ScrollViewProps } from "react-native";

/** The ScrollView events after which a `LazyPlace` checks whether it is near the viewport. */
export type ScrollHandlers = Pick<
  ScrollViewProps,
  "onScroll" | "onScrollEndDrag" | "onMomentumScrollEnd" | "onContentSizeChange"
>;

export type LazyPlaceProps = {
  /** The distance from the viewport at which the children mount, in screen heights. */
  ahead?: number;
  /** Replaces `ahead` while a browser page is idle, so that slow content can mount earlier. */
  aheadAtRest?: number;
  /** The height of the placeholder before its children mount. */
  height?: number;
  /** Unmounts the children again when they are out of range; `aheadAtRest` is then ignored. */
  isFleeting?: boolean;
  children: ReactNode;
};
