import { NavigationContext } from "@react-navigation/native";
import { use, useEffect, useRef, useState } from "react";
import { Dimensions, StyleSheet, View } from "react-native";
import type { LazyPlaceProps, ScrollHandlers } from "./types";

/** Milliseconds between two measurements while something scrolls. */
const PAUSE = 250;

const waitingPlaces = new Set<() => void>();
let isScheduled = false;

function measureSoon(): void {
  if (isScheduled || !waitingPlaces.size) return;
  isScheduled = true;
  setTimeout(() => {
    isScheduled = false;
    for (const measure of waitingPlaces) measure();
  }, PAUSE);
}

const thenMeasure =
  <Args extends unknown[]>(handler?: (...args: Args) => void) =>
  (...args: Args) => {
    handler?.(...args);
    measureSoon();
  };

/**
 * Props for every ScrollView that can hold a `LazyPlace`; they also call its own handlers. React
 * Native has no IntersectionObserver, and iOS updates measured positions only when a scroll ends.
 */
export const revealingPlaces = (own: ScrollHandlers = {}): ScrollHandlers => ({
  onScroll: thenMeasure(own.onScroll),
  onScrollEndDrag: thenMeasure(own.onScrollEndDrag),
  onMomentumScrollEnd: thenMeasure(own.onMomentumScrollEnd),
  onContentSizeChange: thenMeasure(own.onContentSizeChange),
});

export function LazyPlace({ ahead = 0, height, isFleeting = false, children }: LazyPlaceProps) {
  const navigation = use(NavigationContext);
  const [isReached, setReached] = useState(false);
  const place = useRef<View>(null);
  const isSettled = isReached && !isFleeting;
  useEffect(() => {
    if (isSettled) return;
    const measure = () => {
      if (navigation?.isFocused() === false) return;
      place.current?.measureInWindow((x, y, width, tall) => {
        const window = Dimensions.get("window");
        const reach = window.height * ahead;
        const isBeside = x >= window.width || x + width <= 0;
        setReached(!isBeside && y + tall >= -reach && y <= window.height + reach);
      });
    };
    waitingPlaces.add(measure);
    measureSoon();
    const stopListening = navigation?.addListener("focus", measureSoon);
    return () => {
      waitingPlaces.delete(measure);
      stopListening?.();
    };
  }, [isSettled, ahead, navigation]);
  return (
    <View
      ref={place}
      collapsable={false}
      onLayout={measureSoon}
      style={[styles.place, !isReached && { height }]}
    >
      {isReached && children}
    </View>
  );
}

const styles = StyleSheet.create({ place: { alignSelf: "stretch" } });
