import type { TextStyle } from "react-native";

// The browser knows these values, the toolkit's types do not.

/** Long words may break, so that no line falls far short; the page names its language. */
export const evenText = { hyphens: "auto", hyphenateLimitChars: "10 4 4" } as TextStyle;
/** The lines of a title are about as long as each other. */
export const evenTitle = { textWrap: "balance" } as TextStyle;
