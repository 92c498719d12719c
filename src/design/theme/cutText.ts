import { StyleSheet, type TextStyle } from "react-native";

// The styles are cast, because React Native's types lack these CSS values. `minWidth: 0` lets a
// long text shrink instead of pushing its neighbours out of the row.
const styles = StyleSheet.create({
  line: { minWidth: 0, overflowX: "clip", overflowY: "visible" } as TextStyle,
  lines: {
    minWidth: 0,
    overflow: "visible",
    clipPath: "inset(-0.3em -0.5em -0.05em)",
  } as TextStyle,
});

/**
 * Returns a style that stops browsers from clipping the accents and descenders of text limited by
 * `numberOfLines`. The clip area grows only slightly downwards, or the next line would show.
 */
export function cutText(numberOfLines: number | undefined): TextStyle | undefined {
  if (!numberOfLines) return undefined;
  return numberOfLines === 1 ? styles.line : styles.lines;
}
