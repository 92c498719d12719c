import { StyleSheet, type TextStyle } from "react-native";

// The browser knows these styles, the toolkit's types do not. Without the least width a long text
// would push its neighbours out of their row.
const styles = StyleSheet.create({
  line: { minWidth: 0, overflowX: "clip", overflowY: "visible" } as TextStyle,
  lines: {
    minWidth: 0,
    overflow: "visible",
    clipPath: "inset(-0.3em -0.5em -0.1em)",
  } as TextStyle,
});

/**
 * Lets accents rise above tight lines and letters hang below them: a browser cuts both off together
 * with the lines beyond the limit. More room below would show the next line.
 */
export function cutText(numberOfLines: number | undefined): TextStyle | undefined {
  if (!numberOfLines) return undefined;
  return numberOfLines === 1 ? styles.line : styles.lines;
}
