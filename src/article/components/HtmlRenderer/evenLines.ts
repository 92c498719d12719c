import type { TextStyle } from "react-native";

// The browser knows these values, the toolkit's types do not.

/** No single word is left over for the last line. */
export const evenText = {
  textWrap: "pretty",
  // Long words only; the page names its language.
  hyphens: "auto",
  hyphenateLimitChars: "10 4 4",
} as TextStyle;
/** The lines of a title are about as long as each other. */
export const evenTitle = { textWrap: "balance" } as TextStyle;
