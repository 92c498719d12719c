import type { TextStyle } from "react-native";

// The styles in this file are cast, because React Native's types lack these CSS properties.

/** This style hyphenates long words, so that no line ends far short of the margin. */
export const evenText = { hyphens: "auto", hyphenateLimitChars: "10 4 4" } as TextStyle;
/** This style makes the lines of a title about equally long. */
export const evenTitle = { textWrap: "balance" } as TextStyle;
