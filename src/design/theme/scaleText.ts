import { type StyleProp, StyleSheet, type TextStyle } from "react-native";
import { device } from "@/platform/system/device";

/**
 * Scales text to the size that the reader set in the browser, as Android and iOS do natively. Lines
 * stay whole pixels high, so that `roomForLetters` can clip between two of them.
 */
export function scaleText(style: StyleProp<TextStyle>): StyleProp<TextStyle> {
  const scale = device.fontScale;
  if (scale === 1) return style;
  const { fontSize, lineHeight, letterSpacing, ...rest } = StyleSheet.flatten(style) ?? {};
  return {
    ...rest,
    ...(fontSize && { fontSize: fontSize * scale }),
    ...(lineHeight && { lineHeight: Math.round(lineHeight * scale) }),
    ...(letterSpacing && { letterSpacing: letterSpacing * scale }),
  };
}
