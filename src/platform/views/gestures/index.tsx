import type { ComponentType } from "react";
import { ScrollView, type ScrollViewProps, View } from "react-native";
import type { SwipedViewProps } from "./types";

/**
 * Views for gestures inside a pager. In the browser they are plain views, because there the
 * `touchAction` of a view's style decides which swipes it keeps.
 */
export { View as GestureRoot, View as HoldingView } from "react-native";
export const SwipedView: ComponentType<SwipedViewProps> = View;

type RowEvent = { currentTarget: unknown };

/**
 * Where a row has nothing left to scroll, a sideways swipe on a trackpad would turn the page around it.
 * `CardStrip` tells why this is no style, and why there is a listener only under the pointer.
 */
const rowSwipes = {
  onPointerEnter({ currentTarget }: RowEvent) {
    const row = currentTarget as HTMLElement;
    row.onwheel = (event) => {
      const { deltaX, deltaY } = event;
      const room = deltaX < 0 ? row.scrollLeft : row.scrollWidth - row.clientWidth - row.scrollLeft;
      if (Math.abs(deltaX) > Math.abs(deltaY) && room < 1) event.preventDefault();
    };
  },
  onPointerLeave({ currentTarget }: RowEvent) {
    (currentTarget as HTMLElement).onwheel = null;
  },
};

/** A pager fills its page, where a listener would delay every scroll. */
export const InnerScrollView = ((props: ScrollViewProps) => (
  <ScrollView {...props} {...(!props.pagingEnabled && rowSwipes)} />
)) as typeof ScrollView;
