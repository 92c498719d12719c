import { useCallback, useState } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import type { LazyPlaceProps } from "./types";

/**
 * A place in a scrolling page that stays empty until the reader comes near. Its foot is what the
 * browser holds on to: what grows with only its foot in sight leaves the text below it still.
 */
export function LazyPlace({ ahead = 0, height, isFleeting = false, children }: LazyPlaceProps) {
  const [isReached, setReached] = useState(false);
  const observe = useCallback(
    (view: View | null) => {
      if (!view) return undefined;
      // The page beside this one touches the window.
      const margin = `${ahead * 100}% -1px`;
      // Lists scroll inside the window; browsers that know no margin for them start a little later.
      const reach: IntersectionObserverInit & { scrollMargin: string } = {
        rootMargin: margin,
        scrollMargin: margin,
      };
      const observer = new IntersectionObserver((entries) => {
        const isNear = entries[entries.length - 1].isIntersecting;
        if (isNear && !isFleeting) observer.disconnect();
        if (isNear || isFleeting) setReached(isNear);
      }, reach);
      observer.observe(view as unknown as HTMLElement);
      return () => observer.disconnect();
    },
    [ahead, isFleeting],
  );
  return (
    <View ref={observe} style={styles.place}>
      <View style={[noAnchor, !isReached && { height }]}>{isReached && children}</View>
      <View style={styles.foot} />
    </View>
  );
}

const noAnchor = { overflowAnchor: "none" } as ViewStyle;

const styles = StyleSheet.create({
  place: { alignSelf: "stretch" },
  foot: { height: 1, marginTop: -1, pointerEvents: "none" },
});
