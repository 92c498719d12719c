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

/** Milliseconds on a page that count as rest: on their way to another, pages stand for less. */
const REST = 80;

type PagerProps = {
  /** Identifies each page. */
  keys: readonly string[];
  index: number;
  /** The reader has come to rest on another page. */
  onIndexChange: (index: number) => void;
  /** While pages move, the first one in sight. */
  onMove?: (index: number) => void;
  renderPage: (index: number) => ReactNode;
  /** False while the page itself answers to swipes. */
  scrollEnabled?: boolean;
  /** A swipe past its first or last page turns nothing around it. */
  isInner?: boolean;
  testID?: string;
};

/** Pages side by side, one in sight, that a sideways swipe turns. */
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
  // Most pagers are as wide as the window: those draw their pages only once.
  const [width, setWidth] = useState(() => Dimensions.get("window").width);
  const [isMoving, setIsMoving] = useState(false);
  /** The page that shows, or to which the pages are on their way. */
  const shown = useRef(index);
  /** Where the pages still stand although they are on their way to another. */
  const left = useRef<number>(undefined);
  const firstInSight = useRef(index);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(rest.current), []);

  // The page stands where it belongs in the very first frame.
  useLayoutEffect(() => {
    const element = scroller.current as unknown as Partial<Element> | null;
    const measured = element?.getBoundingClientRect?.().width;
    if (measured) setWidth(measured);
  }, []);

  // Follows the index, and keeps the page when the window changes. To scroll makes the browser lay
  // out all pages at once, so the first one begins without.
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
    // Browsers that were still on their way to another page stop a little beside this one.
    const frame = requestAnimationFrame(go);
    return () => cancelAnimationFrame(frame);
  }, [index, width]);

  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    // The last event comes late. A screen that covers the pages by then makes them read as the first.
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
      // Without it, Android gives every swipe to the pager around this one.
      nestedScrollEnabled={isInner}
      scrollEnabled={scrollEnabled}
      bounces={false}
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      // Covered by another screen it measures nothing, and must keep its pages.
      onLayout={({ nativeEvent: { layout } }) => layout.width && setWidth(layout.width)}
      onScroll={onScroll}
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
 * Browsers take a swipe that nothing answers to for a step back in their history, so the fingers'
 * ways past the ends are closed; a wheel's are kept inside.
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
