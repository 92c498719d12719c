import { StyleSheet, View, type ViewStyle } from "react-native";
import { useReducedMotion } from "@/design/hooks/useReducedMotion";
import { Colors } from "@/design/theme/colors";

/**
 * The dot in a "live" badge pulses with a CSS animation. The animation has only a few steps,
 * because the browser repaints on each step.
 */
const pulse = {
  animationKeyframes: [{ from: { opacity: 0 }, to: { opacity: 1 } }],
  animationDuration: "750ms",
  animationTimingFunction: "steps(15)",
  animationDirection: "alternate",
  animationIterationCount: "infinite",
} as ViewStyle;

export function LiveDot() {
  const isReduced = useReducedMotion();
  return <View style={[styles.dot, !isReduced && styles.pulse]} />;
}

const styles = StyleSheet.create({
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: Colors.white },
  pulse,
});
