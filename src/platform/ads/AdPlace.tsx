import { useCallback, useState } from "react";
import { StyleSheet, View } from "react-native";
import { keepStill } from "./keepStill";
import type { AdPlaceProps } from "./types";

/**
 * A place in a scrolling page that stays empty until the reader reaches it. What comes into it
 * later, or goes, never moves what the reader looks at.
 */
export function AdPlace({ ahead = 0, children }: AdPlaceProps) {
  const [isReached, setReached] = useState(false);
  const observe = useCallback(
    (view: View | null) => {
      if (!view) return undefined;
      const element = view as unknown as HTMLElement;
      // The page beside this one touches the window.
      const margin = `0px -1px ${ahead * 100}% -1px`;
      // Lists scroll inside the window; browsers that know no margin for them start a little later.
      const reach: IntersectionObserverInit & { scrollMargin: string } = {
        rootMargin: margin,
        scrollMargin: margin,
      };
      const observer = new IntersectionObserver((entries) => {
        if (!entries.some(({ isIntersecting }) => isIntersecting)) return;
        observer.disconnect();
        setReached(true);
      }, reach);
      observer.observe(element);
      const stop = keepStill(element);
      return () => {
        observer.disconnect();
        stop();
      };
    },
    [ahead],
  );
  return (
    <View ref={observe} style={styles.place}>
      {isReached && children}
    </View>
  );
}

const styles = StyleSheet.create({ place: { alignSelf: "stretch" } });
