import { StyleSheet, type TextStyle } from "react-native";

// The browser knows these styles, the toolkit's types do not.
const styles = StyleSheet.create({
  line: { overflowX: "clip", overflowY: "visible" } as TextStyle,
  lines: { overflow: "visible", clipPath: "inset(-0.3em 0 0 0)" } as TextStyle,
});

/**
 * Lets the accents of capitals rise above tight lines: a browser cuts them off together with the
 * lines beyond the limit.
 */
export function cutText(numberOfLines: number | undefined): TextStyle | undefined {
  if (!numberOfLines) return undefined;
  return numberOfLines === 1 ? styles.line : styles.lines;
}
