import { useEffect, useRef, useState } from "react";
import { Dimensions, StyleSheet, View } from "react-native";
import type { LazyPlaceProps } from "./types";

/** Milliseconds between two looks. */
const PAUSE = 250;

export function LazyPlace({ ahead = 0, height, isFleeting = false, children }: LazyPlaceProps) {
  const [isReached, setReached] = useState(false);
  const place = useRef<View>(null);
  const isSettled = isReached && !isFleeting;
  useEffect(() => {
    if (isSettled) return;
    const look = () =>
      place.current?.measureInWindow((x, y, width, tall) => {
        const window = Dimensions.get("window");
        const reach = window.height * ahead;
        const isBeside = x >= window.width || x + width <= 0;
        setReached(!isBeside && y + tall >= -reach && y <= window.height + reach);
      });
    const timer = setInterval(look, PAUSE);
    return () => clearInterval(timer);
  }, [isSettled, ahead]);
  return (
    <View ref={place} collapsable={false} style={[styles.place, !isReached && { height }]}>
      {isReached && children}
    </View>
  );
}

const styles = StyleSheet.create({ place: { alignSelf: "stretch" } });
