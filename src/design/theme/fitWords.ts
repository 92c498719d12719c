import type { TextStyle } from "react-native";
import { device } from "@/platform/system/device";
import { hyphenate, SOFT_HYPHEN } from "./hyphenate";

/** A generous estimate of the average character width, in ems, for each kind of typeface. */
export const LetterWidth = {
  condensed: 0.5,
  regular: 0.62,
  wideCapitals: 0.78,
  /** Whole lines of a regular typeface, which have spaces and fewer wide letters than some words. */
  sentence: 0.5,
} as const;

const GAPS = new RegExp(`[ \\n${SOFT_HYPHEN}]`);

type Fit = (
  text: string | undefined,
  style: TextStyle,
  room: number,
  letterWidth: number,
) => TextStyle | undefined;

/**
 * Returns a smaller font size and line height when the text is wider than `room` points, and
 * otherwise undefined.
 */
export const fitLine: Fit = (text, { fontSize, lineHeight }, room, letterWidth) => {
  if (!text || !fontSize) return undefined;
  const share = room / (text.length * letterWidth * fontSize * device.fontScale);
  if (share >= 1) return undefined;
  return {
    fontSize: fontSize * share,
    ...(lineHeight && { lineHeight: Math.round(lineHeight * share) }),
  };
};

/**
 * Does the same for a text of several lines, whose longest word, or longest part between two soft
 * hyphens, must fit. This keeps large text from wrapping inside a number, or inside a word without
 * a hyphen.
 */
export const fitWords: Fit = (text = "", ...rest) => {
  const parts = hyphenate(text).split(GAPS);
  return fitLine(
    parts.reduce((longest, part) => (part.length > longest.length ? part : longest)),
    ...rest,
  );
};

/** Replaces the spaces that group a French number's digits with non-breaking spaces. */
export const keepDigitsTogether = (figure: string | number = ""): string =>
  String(figure).replace(/(\d) (?=\d)/g, "$1\u00a0");
