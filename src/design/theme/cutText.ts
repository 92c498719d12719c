import { StyleSheet, type TextStyle } from "react-native";

// React Native's types lack these CSS values. Without `minWidth` a long text would push its
// neighbours out of their row.
const styles = StyleSheet.create({
  line: { minWidth: 0, overflowX: "clip", overflowY: "visible" } as TextStyle,
  lines: {
    minWidth: 0,
    overflow: "visible",
    clipPath: "inset(-0.3em -0.5em -0.05em)",
  } as TextStyle,
});

/**
 * This style stops a browser from clipping the accents and descenders of truncated text. The extra
 * room below is small, because more would reveal the top of the first hidden line.
 */
export function cutText(numberOfLines: number | undefined): TextStyle | undefined {
  if (!numberOfLines) return undefined;
  return numberOfLines === 1 ? styles.line : styles.lines;
}
