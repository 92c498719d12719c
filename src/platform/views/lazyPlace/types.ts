import type { ReactNode } from "react";
import type { ScrollViewProps } from "react-native";

/**
 * The ScrollView events after which a `LazyPlace`, a view that mounts its children lazily, checks
 * whether it is near the viewport.
 */
export type ScrollHandlers = Pick<
  ScrollViewProps,
  "onScroll" | "onScrollEndDrag" | "onMomentumScrollEnd" | "onContentSizeChange"
>;

export type LazyPlaceProps = {
  /**
   * The distance from the viewport, in screen heights, at which a `LazyPlace` mounts its children.
   */
  ahead?: number;
  /**
   * Replaces `ahead`, the distance from the viewport at which the children mount, while the reader
   * is not scrolling (browser only).
   */
  aheadAtRest?: number;
  /** The height of the placeholder before its children mount. */
  height?: number;
  /**
   * Makes a `LazyPlace` unmount its children when they are far from the viewport again. Its
   * `aheadAtRest` prop is then ignored.
   */
  isFleeting?: boolean;
  children: ReactNode;
};
