import type { TextStyle } from "react-native";

/**
 * Writes a text in capitals if its style says so. Android would do it by the phone's language, and
 * Turkish has a dotted capital: "NİEUWS".
 */
export const writeCapitals = (text: string, style?: TextStyle): string =>
  style?.textTransform === "uppercase" ? text.toUpperCase() : text;
