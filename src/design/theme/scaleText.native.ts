import type { StyleProp, TextStyle } from "react-native";

/** The platform's text scales itself. */
export function scaleText(style: StyleProp<TextStyle>): StyleProp<TextStyle> {
  return style;
}
