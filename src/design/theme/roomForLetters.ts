import { type StyleProp, StyleSheet, type TextStyle } from "react-native";
import { letterHeights } from "./letterHeights";

// The styles are cast, because React Native's types lack these CSS values. `minWidth: 0` lets a
// long text shrink instead of pushing its neighbours out of the row.
const styles = StyleSheet.create({
  line: { minWidth: 0, overflowX: "clip", overflowY: "visible" } as TextStyle,
});

const createLines = (border: number) =>
  StyleSheet.create({
    lines: {
      minWidth: 0,
      overflow: "visible",
      clipPath: `inset(-0.3em -0.5em -${border}em)`,
    } as TextStyle,
  });
const sheets = new Map<number, ReturnType<typeof createLines>>();

/**
 * Returns a style that stops browsers from clipping the accents and descenders of text limited by
 * `numberOfLines`. Browsers also draw the line after the last one, so the clip area ends where the
 * letters of that line begin.
 */
export function roomForLetters(
  style: StyleProp<TextStyle>,
  numberOfLines: number | undefined,
): TextStyle | undefined {
  if (!numberOfLines) return undefined;
  if (numberOfLines === 1) return styles.line;
  const { border } = letterHeights(StyleSheet.flatten(style)?.fontFamily);
  // Each typeface gets one style sheet, because React Native for Web is slow with plain objects.
  const sheet = sheets.get(border) ?? createLines(border);
  sheets.set(border, sheet);
  return sheet.lines;
}
