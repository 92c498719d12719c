import { StyleSheet, type TextStyle } from "react-native";

// The browser knows these styles, the toolkit's types do not. Without the least width a long text
// would push its neighbours out of their row.
const cutLines = (below: string) =>
  ({
    minWidth: 0,
    overflow: "visible",
    clipPath: `inset(-0.3em -0.5em -${below})`,
  }) as TextStyle;

const styles = StyleSheet.create({
  line: { minWidth: 0, overflowX: "clip", overflowY: "visible" } as TextStyle,
  lines: cutLines("0.05em"),
  magazineLines: cutLines("0.1em"),
});

/**
 * Lets accents rise above tight lines and letters hang below them: a browser cuts both off together
 * with the lines beyond the limit. More room below would show the next line; the magazine's letters
 * hang lower than the paper's.
 */
export function cutText(
  numberOfLines: number | undefined,
  isMagazine = false,
): TextStyle | undefined {
  if (!numberOfLines) return undefined;
  if (numberOfLines === 1) return styles.line;
  return isMagazine ? styles.magazineLines : styles.lines;
}
