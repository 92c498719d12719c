import { type StyleProp, StyleSheet, type TextStyle } from "react-native";
import { letterHeights } from "./letterHeights";
import { scaleText } from "./scaleText";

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
      clipPath: `inset(-0.3em -0.5em ${-border}px)`,
    } as TextStyle,
  });
const sheets = new Map<number, ReturnType<typeof createLines>>();

/**
 * Returns how many pixels below a line's bottom the letters of that line end. Where lines are so
 * low that they overlap, it is where the tall letters of the next line begin.
 */
function borderOf(style: StyleProp<TextStyle>): number {
  const { fontFamily, fontSize = 14, lineHeight } = StyleSheet.flatten(scaleText(style)) ?? {};
  const { ascent, descent, tall, low } = letterHeights(fontFamily);
  // Browsers place letters by these heights in whole pixels.
  const [above, below] = [ascent, descent].map((height) => Math.round(height * fontSize));
  const line = lineHeight ?? above + below;
  const baseline = above + Math.floor((line - above - below) / 2);
  return Math.min(
    Math.ceil(baseline + low * fontSize - line),
    Math.floor(baseline - tall * fontSize),
  );
}

/**
 * Returns a style that stops browsers from clipping the accents and descenders of text limited by
 * `numberOfLines`. Browsers also draw the line after the last one, so the clip area ends before the
 * letters of that line.
 */
export function roomForLetters(
  style: StyleProp<TextStyle>,
  numberOfLines: number | undefined,
): TextStyle | undefined {
  if (!numberOfLines) return undefined;
  if (numberOfLines === 1) return styles.line;
  const border = borderOf(style);
  // Each distance gets one style sheet, because React Native for Web is slow with plain objects.
  const sheet = sheets.get(border) ?? createLines(border);
  sheets.set(border, sheet);
  return sheet.lines;
}
