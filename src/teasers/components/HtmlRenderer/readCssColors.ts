import type { TextStyle } from "react-native";
import { validateStyle } from "@/content/model/html/validateStyle";

/**
 * Reads the text and background colours from a style attribute and ignores all other properties, as
 * well as the given ones.
 */
export function readCssColors(css: string, ignoredStyles: readonly string[] = []): TextStyle {
  const declarations = validateStyle(css).split(";");
  const read = (property: string) =>
    !ignoredStyles.includes(property) &&
    declarations.find((text) => text.startsWith(`${property}:`))?.slice(property.length + 1);
  const color = read("color");
  const backgroundColor = read("background-color");
  return { ...(color && { color }), ...(backgroundColor && { backgroundColor }) };
}
