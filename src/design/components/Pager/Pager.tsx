import { type ReactNode, useEffect, useLayoutEffect, useRef, useState } from "react";
import {
  Dimensions,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  type ViewStyle,
} from "react-native";
import { HideableView } from "@/platform/views/hidden/Hideable";
import { revealingPlaces } from "@/platform/views/lazyPlace";

/** Scrolling counts as finished once the pager has stayed on a page for this many milliseconds. */
const REST = 80;

type PagerProps = {
  /** A unique key for each page. */
  keys: readonly string[];
  index: number;
  /** Called when the reader's swipe has settled on another page. */
  onIndexChange: (index: number) => void;
  /** Called during scrolling with the index of the first visible page. */
  onMove?: (index: number) => void;
  renderPage: (index: number) => ReactNode;
  /** Set this to false while the current page handles swipes itself. */
  scrollEnabled?: boolean;
  /** Marks a nested pager. A swipe past its first or last page does not move the outer pager. */
  isInner?: boolean;
  testID?: string;
};

/** Renders pages side by side and shows one at a time. The reader swipes sideways between them. */
export function Pager({
  keys,
  index,
  onIndexChange,
  onMove,
  renderPage,
  scrollEnabled,
  isInner = false,
  testID,
}: PagerProps) {
  const scroller = useRef<ScrollView>(null);
  // The width starts as the window's, which is right for most pagers and saves them a render.
  const [width, setWidth] = useState(() => Dimensions.get("window").width);
  const [isMoving, setIsMoving] = useState(false);
  /** The index of the page that is visible, or that the pager is scrolling to. */
  const shown = useRef(index);
  /** The index of the page that the pager is about to scroll away from, until the scroll starts. */
  const left = useRef<number>(undefined);
  const firstInSight = useRef(index);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(rest.current), []);

  // The pager's width is measured before the first paint, so that it starts at the right offset.
  useLayoutEffect(() => {
    const element = scroller.current as unknown as Partial<Element> | null;
    const measured = element?.getBoundingClientRect?.().width;
    if (measured) setWidth(measured);
  }, []);

  // Scrolls to the page when the index or the width changes. Scrolling forces the browser to lay
  // out all pages, so a pager that starts on its first page skips the initial scroll.
  const lastWidth = useRef(index === 0 ? width : 0);
  useLayoutEffect(() => {
    if (!width) return;
    const isNeighbour = Math.abs(index - shown.current) === 1 && lastWidth.current === width;
    if (index === shown.current && lastWidth.current === width) return;
    clearTimeout(rest.current);
    left.current = shown.current;
    shown.current = index;
    lastWidth.current = width;
    const go = () => scroller.current?.scrollTo({ x: index * width, animated: isNeighbour });
    go();
    if (isNeighbour) return;
    // The scroll is repeated on the next frame, because a running scroll animation can overshoot.
    const frame = requestAnimationFrame(go);
    return () => cancelAnimationFrame(frame);
  }, [index, width]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // The last scroll event can arrive after another screen has covered the pager. It then reports
    // a width of 0 and the first page's offset, so it is ignored.
    if (!nativeEvent.layoutMeasurement.width) return;
    const position = nativeEvent.contentOffset.x / width;
    const first = Math.floor(position);
    if (first !== firstInSight.current) {
      firstInSight.current = first;
      onMove?.(first);
    }
    clearTimeout(rest.current);
    const page = Math.round(position);
    if (Math.abs(position - page) * width >= 1) {
      left.current = undefined;
      setIsMoving(true);
    } else if (page === shown.current || page === left.current) {
      setIsMoving(false);
    } else {
      rest.current = setTimeout(() => {
        shown.current = page;
        setIsMoving(false);
        onIndexChange(page);
      }, REST);
    }
  };

  return (
    <ScrollView
      ref={scroller}
      horizontal
      pagingEnabled
      // Without nested scrolling, Android gives every swipe to the outer pager.
      nestedScrollEnabled={isInner}
      scrollEnabled={scrollEnabled}
      bounces={false}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      // A pager that another screen covers measures a width of 0, which must not unmount its pages.
      onLayout={({ nativeEvent: { layout } }) => layout.width && setWidth(layout.width)}
      {...revealingPlaces({ onScroll })}
      contentOffset={{ x: index * width, y: 0 }}
      style={[styles.fill, isInner && keepSwipes(index, keys.length)]}
      testID={testID}
    >
      {width > 0 &&
        keys.map((key, position) => (
          <HideableView
            key={key}
            hidden={position !== index && !isMoving}
            style={[styles.page, { width }]}
          >
            {renderPage(position)}
          </HideableView>
        ))}
    </ScrollView>
  );
}

/**
 * Browsers treat an unhandled sideways swipe as history navigation. This style blocks touch panning
 * past the first and last page, and keeps wheel scrolling inside the pager.
 */
function keepSwipes(index: number, count: number): ViewStyle {
  const ways = ["pan-y", "pinch-zoom"];
  if (index > 0) ways.push("pan-left");
  if (index < count - 1) ways.push("pan-right");
  return { overscrollBehaviorX: "contain", touchAction: ways.join(" ") } as ViewStyle;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  page: { height: "100%", overflow: "hidden" },
});
