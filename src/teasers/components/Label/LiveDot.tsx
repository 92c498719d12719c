import { StyleSheet, View, type ViewStyle } from "react-native";
import { Colors } from "@/design/theme/colors";

/** The live dot pulses with a CSS animation of few steps, because each step causes a repaint. */
const pulse = {
  animationKeyframes: [{ from: { opacity: 0 }, to: { opacity: 1 } }],
  animationDuration: "750ms",
  animationTimingFunction: "steps(15)",
  animationDirection: "alternate",
  animationIterationCount: "infinite",
} as ViewStyle;

export const LiveDot = () => <View style={styles.dot} />;

const styles = StyleSheet.create({
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: Colors.white, ...pulse },
});
