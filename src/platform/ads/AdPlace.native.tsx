import { useEffect, useRef, useState } from "react";
import { Dimensions, StyleSheet, View } from "react-native";
import type { AdPlaceProps } from "./types";

/** Milliseconds between two looks. */
const PAUSE = 250;

/** The device's lists keep the reader's place themselves when something above it grows. */
export function AdPlace({ ahead = 0, children }: AdPlaceProps) {
  const [isReached, setReached] = useState(false);
  const place = useRef<View>(null);
  useEffect(() => {
    if (isReached) return;
    const look = () =>
      place.current?.measureInWindow((x, y, width, height) => {
        const window = Dimensions.get("window");
        const isBeside = x >= window.width || x + width <= 0;
        if (!isBeside && y + height >= 0 && y <= window.height * (1 + ahead)) setReached(true);
      });
    const timer = setInterval(look, PAUSE);
    return () => clearInterval(timer);
  }, [isReached, ahead]);
  return (
    <View ref={place} collapsable={false} style={styles.place}>
      {isReached && children}
    </View>
  );
}

const styles = StyleSheet.create({ place: { alignSelf: "stretch" } });
