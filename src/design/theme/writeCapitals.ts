import type { TextStyle } from "react-native";

/** Leaves the text as it is, because browsers write capitals by the language of the page. */
export const writeCapitals = (text: string, _style?: TextStyle): string => text;
