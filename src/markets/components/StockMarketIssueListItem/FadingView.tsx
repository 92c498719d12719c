import type { ReactNode } from "react";
import { StyleSheet, View, type ViewStyle } from "react-native";
import { FADE } from "./fade";

/**
 * The arrow of a changed quote fades with a stepped CSS animation, which is cheap even when many
 * rows fade at once.
 */
const fade = {
  opacity: 0,
  animationKeyframes: [{ "0%": { opacity: 0 }, "50%": { opacity: 1 }, "100%": { opacity: 0 } }],
  animationDuration: `${2 * FADE}ms`,
  animationTimingFunction: "steps(15)",
} as ViewStyle;

/** Fades its children in and out once. */
export const FadingView = ({ children }: { children: ReactNode }) => (
  <View style={styles.fade}>{children}</View>
);

const styles = StyleSheet.create({ fade });
