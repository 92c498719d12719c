import type { TextStyle } from "react-native";

// The styles in this file are cast, because React Native's types lack these CSS properties.

/** This text style hyphenates long words, so that a paragraph's lines are about equally long. */
export const evenText = { hyphens: "auto", hyphenateLimitChars: "10 4 4" } as TextStyle;
/** This style makes the lines of a title about equally long. */
export const evenTitle = { textWrap: "balance" } as TextStyle;
