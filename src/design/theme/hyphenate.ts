import { Children, type ReactNode } from "react";
import { device } from "@/platform/system/device";

/** A word with this many letters may be wider than a narrow column of normal text. */
const LONG = 16;
/** A hyphenated word keeps at least this many letters on each line. */
const SHORTEST_PART = 4;
const SOFT_HYPHEN = "\u00ad";

const longest = Math.max(10, Math.round(LONG / device.fontScale));
/** Parts of web and mail addresses are left alone, because readers copy them. */
const LONG_WORD = new RegExp(`(?<![\\w@./])\\p{L}{${longest},}(?![\\w@/]|\\.\\w)`, "gu");

/** What is still long after the surest breaks is broken further. */
const LONG_PART = /[^\u00ad]{10,}/g;

const V = "[aeiouyàâäéèêëîïôöûüùœ]";
const C = "[b-df-hj-np-tv-xzç]";
/** The end of a syllable with a consonant, where the next one does not belong to it: "tuur-ten". */
const CLOSED = new RegExp(
  `(?<=${V}(?:${C}(?!s)|${C}s))(?<!ng|nk|[cpst](?=h)|[bcdfgkptv](?=[lr])|g(?=n)|il(?=l)|s(?=[tpckl]))(?=${C}(?:${V}|[lr]${V}))`,
  "gi",
);
/** The end of a syllable with a vowel: "regula-risation". */
const OPEN = new RegExp(`(?<=${C}${V}|[aeou]{2}|ij|ie)(?=${C}${V}(?!$))`, "gi");

function breakAt(word: string, ends: RegExp): string {
  return word.replace(ends, (_end, place: number) =>
    place < SHORTEST_PART || place > word.length - SHORTEST_PART ? "" : SOFT_HYPHEN,
  );
}

/**
 * Adds soft hyphens to very long Dutch and French words. iPhones and some browsers have no
 * hyphenation of their own, and would break such a word anywhere. The rules are right in more than
 * 19 of 20 cases, at a fraction of the size of a dictionary.
 */
export const hyphenate = (text: string): string =>
  text.replace(LONG_WORD, (word) =>
    breakAt(word, CLOSED).replace(LONG_PART, (part) => breakAt(part, OPEN)),
  );

/** Hyphenates the strings among a text's children. */
export const hyphenateChildren = (children: ReactNode): ReactNode =>
  typeof children === "string"
    ? hyphenate(children)
    : Children.map(children, (child) => (typeof child === "string" ? hyphenate(child) : child));
