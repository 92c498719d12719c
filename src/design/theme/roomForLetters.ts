import { type StyleProp, StyleSheet, type TextStyle } from "react-native";
import { letterHeights } from "./letterHeights";

// The styles are cast, because React Native's types lack these CSS values. `minWidth: 0` lets a
// long text shrink instead of pushing its neighbours out of the row.
const styles = StyleSheet.create({
  line: { minWidth: 0, overflowX: "clip", overflowY: "visible" } as TextStyle,
});

const createLines = (lineHeight: number, border: number) =>
  StyleSheet.create({
    lines: {
      minWidth: 0,
      overflow: "visible",
      lineHeight,
      clipPath: `inset(-0.3em -0.5em ${-border}px)`,
    } as TextStyle,
  });
const sheets = new Map<string, ReturnType<typeof createLines>>();

/**
 * Returns a style that stops browsers from clipping the accents and descenders of text limited by
 * `numberOfLines`. Browsers also draw the line after the last one, so the clip area ends between the
 * letters of these two lines. Lines that are too low for that become a little higher.
 */
export function roomForLetters(
  style: StyleProp<TextStyle>,
  numberOfLines: number | undefined,
): TextStyle | undefined {
  if (!numberOfLines) return undefined;
  if (numberOfLines === 1) return styles.line;
  const { fontFamily, fontSize = 14, lineHeight } = StyleSheet.flatten(style) ?? {};
  const heights = letterHeights(fontFamily);
  // Browsers place letters by these heights in whole pixels.
  const above = Math.round(heights.ascent * fontSize);
  const below = Math.round(heights.descent * fontSize);
  const low = Math.ceil(heights.low * fontSize);
  const line = Math.max(lineHeight ?? above + below, Math.ceil(heights.tall * fontSize) + low);
  const border = above + Math.floor((line - above - below) / 2) + low - line;
  // Each pair gets one style sheet, because React Native for Web is slow with plain objects.
  const key = `${line} ${border}`;
  const sheet = sheets.get(key) ?? createLines(line, border);
  sheets.set(key, sheet);
  return sheet.lines;
}
