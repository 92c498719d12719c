import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { Animated, Easing, ScrollView, StyleSheet, View } from "react-native";
import { useReducedMotion } from "@/design/hooks/useReducedMotion";
import { type MarqueeProps, START_DELAY, useLap } from "./marquee";

/**
 * A row without end that moves by itself, outside the app's own thread. For readers who want less
 * movement it is a row to scroll.
 */
export function MarqueeView({ children, speed, style }: MarqueeProps) {
  const isFocused = useIsFocused();
  const isStill = useReducedMotion();
  const { width, duration, onLayout } = useLap(speed);
  const [offset] = useState(() => new Animated.Value(0));
  const isMoving = isFocused && !isStill && width > 0;

  useEffect(() => {
    if (!isMoving) return;
    const lap = Animated.timing(offset, {
      toValue: -width,
      duration,
      easing: Easing.linear,
      isInteraction: false,
      useNativeDriver: true,
    });
    const run = Animated.loop(lap);
    const start = setTimeout(() => run.start(), START_DELAY);
    return () => {
      clearTimeout(start);
      run.stop();
      offset.setValue(0);
    };
  }, [isMoving, width, duration, offset]);

  return (
    <ScrollView
      horizontal
      scrollEnabled={isStill}
      bounces={false}
      showsHorizontalScrollIndicator={false}
      style={style}
    >
      <Animated.View style={[styles.row, { transform: [{ translateX: offset }] }]}>
        <View onLayout={onLayout}>{children(false)}</View>
        {!isStill && <View aria-hidden>{children(true)}</View>}
      </Animated.View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: "row" } });
