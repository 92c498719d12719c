import { useFocusEffect } from "@react-navigation/native";
import {
  type RefObject,
  useCallback,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from "react";
import { Dimensions, type FlatList, useWindowDimensions, type View } from "react-native";

/** Milliseconds without scrolling after which the list counts as at rest. */
const REST = 100;

const topOf = (view: View | null) => view?.getBoundingClientRect().top ?? 0;

/**
 * Turning the device gives most rows another height; the one that the reader looks at stays where
 * it is, also when another screen covers the list meanwhile. `frame` and `start` are the `ref` of
 * the view around the list and of the first one in it, `part` is that of every part whose place
 * counts. Call `remember` before a press opens another screen.
 */
export function useKeepPlace<Row>(list: RefObject<FlatList<Row> | null>) {
  const { width } = useWindowDimensions();
  const frame = useRef<View>(null);
  const start = useRef<View>(null);
  const place = useRef<{ view?: View; top: number; width: number }>(undefined);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [parts] = useState(() => new Set<View>());
  const [part] = useState(() => (view: View | null) => {
    if (view) parts.add(view);
    return () => {
      if (view) parts.delete(view);
    };
  });

  const isCovered = () => !frame.current?.getBoundingClientRect().height;
  const getOffset = () => topOf(frame.current) - topOf(start.current);

  const remember = () => {
    if (isCovered()) return;
    const edge = topOf(frame.current);
    const seen = [...parts].filter((view) => view.getBoundingClientRect().bottom > edge);
    const [first] = seen.sort((one, other) => topOf(one) - topOf(other));
    const view = getOffset() > 0 ? first : undefined;
    place.current = { view, top: topOf(view ?? null), width };
  };
  const restore = () => {
    const { current } = place;
    if (isCovered()) return;
    if (!current?.view || current.width === width) return remember();
    const offset = getOffset() + topOf(current.view) - current.top;
    place.current = { ...current, width };
    list.current?.scrollToOffset({ offset, animated: false });
  };

  const onResize = useEffectEvent(remember);
  const onDrawn = useEffectEvent(restore);
  useEffect(() => {
    // The new size is told before anything is drawn for it.
    const change = Dimensions.addEventListener("change", () => onResize());
    return () => {
      change.remove();
      clearTimeout(timer.current);
    };
  }, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the width is what moves the parts
  useLayoutEffect(() => onDrawn(), [width]);
  useFocusEffect(useCallback(() => onDrawn(), []));

  const onScroll = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(remember, REST);
  };
  return { frame, start, part, getOffset, remember, onScroll };
}
