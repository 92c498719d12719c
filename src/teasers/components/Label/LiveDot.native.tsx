import { useEffect, useState } from "react";
import { Animated, StyleSheet } from "react-native";
import { Colors } from "@/design/theme/colors";

const HALF_PULSE = 750;

export function LiveDot() {
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const fade = (toValue: number) =>
      Animated.timing(opacity, {
        toValue,
        duration: HALF_PULSE,
        isInteraction: false,
        useNativeDriver: true,
      });
    const pulse = Animated.loop(Animated.sequence([fade(1), fade(0)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity]);
  return <Animated.View style={[styles.dot, { opacity }]} />;
}

const styles = StyleSheet.create({
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: Colors.white },
});
