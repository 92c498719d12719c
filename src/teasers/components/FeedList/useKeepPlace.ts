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

type Place = { view: View; top: number };

const boxOf = (view: View | null) => view?.getBoundingClientRect() ?? { top: 0, height: 0 };

/**
 * Turning the device gives most rows another height; the text that the reader looks at stays where
 * it is, also when another screen covers the list meanwhile. `frame` and `start` are the `ref` of
 * the view around the list and of the first one in it, `text` that of every text whose place
 * counts. Call `remember` before a press opens another screen.
 */
export function useKeepPlace<Row>(list: RefObject<FlatList<Row> | null>) {
  const { width } = useWindowDimensions();
  const frame = useRef<View>(null);
  const start = useRef<View>(null);
  /** What was in sight, from the top on: some of it may be gone after a turn. */
  const seen = useRef<{ places: Place[]; width: number }>({ places: [], width });
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [texts] = useState(() => new Set<View>());
  const [text] = useState(() => (view: View | null) => {
    if (view) texts.add(view);
    return () => {
      if (view) texts.delete(view);
    };
  });

  const isCovered = () => !boxOf(frame.current).height;
  const getOffset = () => boxOf(frame.current).top - boxOf(start.current).top;

  const remember = () => {
    if (isCovered()) return;
    const { top: edge } = boxOf(frame.current);
    const below = [...texts]
      .map((view) => ({ view, top: boxOf(view).top }))
      .filter(({ top }) => top >= edge)
      .sort((one, other) => one.top - other.top);
    seen.current = { places: getOffset() > 0 ? below : [], width };
  };
  const rememberSoon = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(remember, REST);
  };
  const restore = () => {
    const { places, width: seenWidth } = seen.current;
    // To ask for a place now would hold up the first frame.
    if (seenWidth === width) return rememberSoon();
    if (isCovered()) return;
    const place = places.find(({ view }) => boxOf(view).height);
    if (!place) return remember();
    const offset = getOffset() + boxOf(place.view).top - place.top;
    seen.current = { places, width };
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: the width is what moves the texts
  useLayoutEffect(() => onDrawn(), [width]);
  useFocusEffect(useCallback(() => onDrawn(), []));

  return { frame, start, text, remember, onScroll: rememberSoon };
}
