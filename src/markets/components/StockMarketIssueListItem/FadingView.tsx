import type { ReactNode } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import { FADE } from "./fade";

/** In the browser's own hands, and in steps: many rows may fade at once. */
const fade = {
  opacity: 0,
  animationKeyframes: [{ "0%": { opacity: 0 }, "50%": { opacity: 1 }, "100%": { opacity: 0 } }],
  animationDuration: `${2 * FADE}ms`,
  animationTimingFunction: "steps(15)",
} as ViewStyle;

/** Appears and vanishes again, once. */
export const FadingView = ({ children }: { children: ReactNode }) => (
  <View style={styles.fade}>{children}</View>
);

const styles = StyleSheet.create({ fade });
