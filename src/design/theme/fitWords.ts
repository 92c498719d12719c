import type { TextStyle } from "react-native";
import { device } from "@/platform/system/device";
import { Metrics } from "../metrics";
import { type HyphenatedStyle, hyphenate, SOFT_HYPHEN } from "./hyphenate";

/** A generous estimate of the average character width, in ems, for each kind of typeface. */
export const LetterWidth = {
  condensed: 0.5,
  regular: 0.62,
  wideCapitals: 0.78,
  /** Whole lines of a regular typeface, which have spaces and fewer wide letters than some words. */
  sentence: 0.5,
} as const;

/** A long word is hyphenated only if it would have to shrink further than this to stay whole. */
const SMALLEST = 0.75;
/** A line may also end after a hyphen, but not in "-5" or "2020-2021", which some systems keep whole. */
const GAPS = new RegExp(`[ \\n${SOFT_HYPHEN}]|(?<=\\S-)(?=\\p{L})`, "u");

type Fit<Style> = (
  text: string | undefined,
  style: TextStyle,
  room: number,
  letterWidth: number,
) => Style;

/**
 * Returns a smaller font size and line height when the text is wider than `room` points, and
 * otherwise undefined.
 */
export const fitLine: Fit<TextStyle | undefined> = (
  text,
  { fontSize, lineHeight },
  room,
  letterWidth,
) => {
  if (!text || !fontSize) return undefined;
  const share = room / (text.length * letterWidth * fontSize * device.fontScale);
  if (share >= 1) return undefined;
  return {
    fontSize: fontSize * share,
    ...(lineHeight && { lineHeight: Math.round(lineHeight * share) }),
  };
};

/**
 * Does the same for a text of several lines, in which every word must fit. Only words that are much
 * too long are hyphenated, and then each of their parts must fit. This keeps large text from
 * wrapping inside a number, or inside a word without a hyphen.
 */
export const fitWords: Fit<HyphenatedStyle> = (text = "", style, room, letterWidth) => {
  const letter = letterWidth * (style.fontSize ?? 0) * device.fontScale;
  const shortest = Math.floor(room / (letter * SMALLEST)) + 1;
  const longest = hyphenate(text, shortest)
    .split(GAPS)
    .reduce((long, part) => (part.length > long.length ? part : long));
  return { hyphenateLimitChars: `${shortest}`, ...fitLine(longest, style, room, letterWidth) };
};

/** Does the same for the title of an article, which is as wide as the article's text. */
export const fitTitle = (title: string | undefined, style: TextStyle): HyphenatedStyle =>
  fitWords(
    title,
    style,
    Metrics.safeTabletWidth - 2 * Metrics.phoneContentMargin,
    LetterWidth.regular,
  );

/** Replaces the spaces that group a French number's digits with non-breaking spaces. */
export const keepDigitsTogether = (figure: string | number = ""): string =>
  String(figure).replace(/(\d) (?=\d)/g, "$1\u00a0");
