import type { TextStyle } from "react-native";
import { validateStyle } from "@/content/model/html/validateStyle";

/** The colours that an editor gave to a text: all that a style attribute may decide. */
export function readCssColors(css: string): TextStyle {
  const declarations = validateStyle(css).split(";");
  const read = (property: string) =>
    declarations.find((text) => text.startsWith(`${property}:`))?.slice(property.length + 1);
  const color = read("color");
  const backgroundColor = read("background-color");
  return { ...(color && { color }), ...(backgroundColor && { backgroundColor }) };
}
