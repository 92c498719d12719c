import type { StyleProp, TextStyle } from "react-native";

/** Android and iOS apply the reader's text size themselves, so the style is returned unchanged. */
export function scaleText(style: StyleProp<TextStyle>): StyleProp<TextStyle> {
  return style;
}
