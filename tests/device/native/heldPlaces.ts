import { isIos } from "../host";
import { isScroller, offsetOf, type View } from "../views";
import { report } from "./process";

/**
 * Simulates `maintainVisibleContentPosition` as `MaintainVisibleScrollPositionHelper` (Android) and
 * `RCTScrollViewComponentView` (iOS) have it: before the views change, a list chooses one of its
 * children, and afterwards it scrolls by as much as that child has moved.
 */
type Config = { minIndexForVisible: number; autoscrollToTopThreshold?: number };

/** The chosen children. On iOS a list keeps its old one while it lacks the prop. */
const held = new WeakMap<View, { child: View; y: number }>();

const configOf = ({ props }: View) => props.maintainVisibleContentPosition as Config | undefined;

const holdingLists = (views: View[]) =>
  views.filter((view) => isScroller(view) && configOf(view) && view.layout.height > 0);

export function holdPlaces(views: View[]) {
  for (const list of holdingLists(views)) {
    const { y: top } = offsetOf(list);
    const content = list.children.at(-1);
    const isClipped = !isIos && content?.props.removeClippedSubviews;
    // The index leaves out the children that Android has detached because they are out of sight.
    const children = (content?.children ?? [])
      .filter(
        ({ layout: { y, height } }) =>
          !isClipped || (y < top + list.layout.height && y + height > top),
      )
      .slice(configOf(list)?.minIndexForVisible);
    const child = children.find(({ layout }) => layout.y + layout.height > top) ?? children.at(-1);
    if (child) held.set(list, { child, y: child.layout.y });
  }
}

/** Returns for each list how it scrolls after its child, which is now laid out anew. */
export const followHeldPlaces = (views: View[], scrollTo: (list: View, y: number) => void) =>
  holdingLists(views).map((list) => {
    const { child, y = 0 } = held.get(list) ?? {};
    const distance = child ? child.layout.y - y : 0;
    return () => {
      const { y: top } = offsetOf(list);
      const room = Math.max(0, (list.children.at(-1)?.layout.height ?? 0) - list.layout.height);
      // Only iOS scrolls a list beyond its end.
      const offset = isIos ? top + distance : Math.max(0, Math.min(top + distance, room));
      if (Math.abs(offset - top) < 0.5) return;
      scrollTo(list, offset);
      const { autoscrollToTopThreshold = -1 } = configOf(list) ?? {};
      if (top > autoscrollToTopThreshold) return;
      if (y > top) report(`The list ${list.props.testID} leaps by ${distance} and glides back`);
      scrollTo(list, 0);
    };
  });
