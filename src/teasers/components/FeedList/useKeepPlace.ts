import { useFocusEffect } from "@react-navigation/native";
import { type RefObject, useCallback, useEffect, useLayoutEffect, useRef, useState } from "react";
import { Dimensions, useWindowDimensions, type View } from "react-native";
import type { ListHandle } from "@/design/components/List/List";
import { afterPause } from "@/platform/system/interactions/afterPause";

/** Milliseconds without scrolling after which the list counts as at rest. */
const REST = 100;

type Place = { view: View; top: number };

const boxOf = (view: View | null) => view?.getBoundingClientRect() ?? { top: 0, height: 0 };

/**
 * Turning the device gives most rows another height; the text that the reader looks at stays where
 * it is, also when another screen covers the list meanwhile. `frame` and `start` are the `ref` of
 * the view around the list and of the first one in it, `text` that of every text whose place
 * counts. Call `remember` before a press opens another screen. `getOffset` tells how far the list is
 * scrolled, while it is covered too.
 */
export function useKeepPlace(list: RefObject<ListHandle | null>) {
  const { width } = useWindowDimensions();
  const frame = useRef<View>(null);
  const start = useRef<View>(null);
  // Made once: rows that get a new function are drawn anew.
  const [keeper] = useState(() =>
    createKeeper(frame, start, (offset) =>
      list.current?.scrollToOffset({ offset, animated: false }),
    ),
  );
  useEffect(() => {
    // The new size is told before anything is drawn for it.
    const change = Dimensions.addEventListener("change", keeper.remember);
    return () => {
      change.remove();
      keeper.stop();
    };
  }, [keeper]);
  useLayoutEffect(() => keeper.drawn(width), [keeper, width]);
  useFocusEffect(useCallback(() => keeper.restore(), [keeper]));
  const { text, remember, rememberSoon, getOffset } = keeper;
  return { frame, start, text, remember, getOffset, onScroll: rememberSoon };
}

function createKeeper(
  frame: RefObject<View | null>,
  start: RefObject<View | null>,
  scrollTo: (offset: number) => void,
) {
  const texts = new Set<View>();
  /** What was in sight, from the top on: some of it may be gone after a turn. */
  let seen: { places: Place[]; width: number } | undefined;
  /** Of the window for which the list is drawn. */
  let width = 0;
  /** The last known one: a covered list stands nowhere. */
  let offset = 0;

  const isCovered = () => !boxOf(frame.current).height;
  const getOffset = () => {
    if (!isCovered()) offset = boxOf(frame.current).top - boxOf(start.current).top;
    return offset;
  };

  const remember = () => {
    if (isCovered()) return;
    const { top: edge } = boxOf(frame.current);
    const below = [...texts]
      .map((view) => ({ view, top: boxOf(view).top }))
      .filter(({ top }) => top >= edge)
      .sort((one, other) => one.top - other.top);
    seen = { places: getOffset() > 0 ? below : [], width };
  };
  const { touch: rememberSoon, stop } = afterPause(REST, remember);
  const restore = () => {
    // To ask for a place now would hold up the first frame.
    if (!seen || seen.width === width) return rememberSoon();
    if (isCovered()) return;
    const { places } = seen;
    const place = places.find(({ view }) => boxOf(view).height);
    if (!place) return remember();
    const moved = boxOf(place.view).top - place.top;
    seen = { places, width };
    scrollTo(getOffset() + moved);
  };

  return {
    getOffset,
    text: (view: View | null) => {
      if (view) texts.add(view);
      return () => {
        if (view) texts.delete(view);
      };
    },
    remember,
    rememberSoon,
    restore,
    stop,
    drawn(newWidth: number) {
      width = newWidth;
      restore();
    },
  };
}
