import type { TextStyle } from "react-native";
import { device } from "@/platform/system/device";

/** A generous estimate of the average character width, in ems, for each kind of typeface. */
export const LetterWidth = { condensed: 0.5, regular: 0.62, wideCapitals: 0.78 } as const;

/**
 * Returns a smaller font size and line height when the text's longest word is wider than `room`
 * points, and otherwise undefined. This keeps large text from wrapping inside a word or a number.
 */
export function fitWords(
  text: string | undefined,
  { fontSize, lineHeight }: TextStyle,
  room: number,
  letterWidth: number,
): TextStyle | undefined {
  if (!text || !fontSize) return undefined;
  const longest = Math.max(...text.split(/[ \n]/).map((word) => word.length));
  const share = room / (longest * letterWidth * fontSize * device.fontScale);
  if (share >= 1) return undefined;
  return { fontSize: fontSize * share, ...(lineHeight && { lineHeight: lineHeight * share }) };
}

/** Replaces the spaces that group a French number's digits with non-breaking spaces. */
export const keepDigitsTogether = (figure: string | number = ""): string =>
  String(figure).replace(/(\d) (?=\d)/g, "$1\u00a0");
