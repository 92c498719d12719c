import { PixelRatio, type StyleProp, StyleSheet, type TextStyle } from "react-native";
import { device } from "@/platform/system/device";
import { letterHeights } from "./letterHeights";

/**
 * Android drops the padding below a text when its size is off by a pixel. React Native rounds the
 * padding down, so a hair is added to keep a rounding error from costing that pixel.
 */
const HAIR = 0.00005;
const toPixels = (points: number) =>
  (Math.ceil(points * PixelRatio.get()) + HAIR) / PixelRatio.get();

function roomAt(side: "Top" | "Bottom", needed: number, style: TextStyle): TextStyle {
  const own = (kind: "padding" | "margin") =>
    Number(style[`${kind}${side}`] ?? style[`${kind}Vertical`] ?? style[kind] ?? 0);
  if (!(needed > own("padding"))) return {};
  const padding = toPixels(needed);
  return {
    [`padding${side}`]: padding,
    [`margin${side}`]: own("margin") + own("padding") - padding,
  };
}

/**
 * iOS clips every text to its box, and Android each text that can be selected. Both cut letters that are
 * higher than their line. Returns a padding that gives those letters room, with a negative margin that
 * keeps the layout.
 */
export function roomForLetters(style: StyleProp<TextStyle>, _numberOfLines?: number): TextStyle {
  const flat = StyleSheet.flatten(style) ?? {};
  const { fontFamily, fontSize = 14, lineHeight } = flat;
  const { ascent, descent, accented } = letterHeights(fontFamily);
  const line = lineHeight ? lineHeight / fontSize : ascent + descent;
  // Android centres letters in a line that is too low for them; iOS keeps them above its bottom.
  const baseline = Math.min((line + ascent - descent) / 2, line - descent);
  const size = fontSize * device.fontScale;
  return {
    ...roomAt("Top", size * (accented - baseline), flat),
    ...roomAt("Bottom", (size * (ascent + descent - line)) / 2, flat),
  };
}
