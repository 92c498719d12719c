import { readNumberSettings } from "@/platform/system/device/numberSettings";
import { readNumber } from "./readNumber";

export const Currency = { EUR: "EUR", GBP: "GBP", GBX: "GBX", USD: "USD" } as const;

let settings: ReturnType<typeof readNumberSettings> | undefined;

/** French locales group digits with a narrow space, which has no width in the app's fonts. */
const NARROW_BLANK = "\u202f";

/**
 * The device's decimal and thousands separators are cached, because browsers report them slowly.
 */
function separators() {
  if (!settings) {
    const { decimal, grouping } = readNumberSettings();
    settings = { decimal, grouping: grouping === NARROW_BLANK ? "\u00a0" : grouping };
  }
  return settings;
}

const zero = () => `0${separators().decimal}00`;
const MISSING = "-";
/** `toFixed` writes numbers from here on with an exponent. No amount is that large. */
const LARGEST = 1e21;
const MASK = "•";
const MASK_LENGTHS = { shortest: 4, longest: 7 };

// Returns the characters that replace an amount which the reader has hidden for privacy. Their
// number is random, so that it does not reveal how large the amount is.
function mask(): string {
  const { shortest, longest } = MASK_LENGTHS;
  return MASK.repeat(shortest + Math.floor(Math.random() * (longest - shortest + 1)));
}

export function formatThousands(value?: number | string | null): string {
  if (value === undefined || value === null) return "";
  return String(value).replace(/\B(?=(\d{3})+$)/g, separators().grouping);
}

/** Formats a number as a reader would type it, with all its decimals and no digit grouping. */
export const plainNumber = (value: number): string =>
  String(value).replace(".", separators().decimal);

export function numberString(value: unknown, zeroPlain = false, masked = false): string {
  if (typeof value !== "number" || !(Math.abs(value) < LARGEST)) return MISSING;
  if (masked) return mask();
  if (value === 0 && zeroPlain) return "0";
  const [integer, decimals] = value.toFixed(2).split(".");
  return `${formatThousands(integer)}${separators().decimal}${decimals}`;
}

const plusSign = (value: unknown) => (typeof value === "number" && value > 0 ? "+" : "");

export function numberStringPercentage(
  value: unknown,
  zeroPlain = false,
  zeroIfEmpty = false,
  signed = false,
): string {
  const text = numberString(value, zeroPlain);
  if (text !== MISSING) return `${signed ? plusSign(value) : ""}${text}%`;
  if (!zeroIfEmpty) return MISSING;
  return `${zeroPlain ? "0" : zero()}%`;
}

export const signedNumberStringPercentage = (
  value: unknown,
  zeroPlain = false,
  zeroIfEmpty = false,
): string => numberStringPercentage(value, zeroPlain, zeroIfEmpty, true);

export function signedNumberString(value: unknown, zeroPlain = false, masked = false): string {
  const text = numberString(value, zeroPlain, masked);
  if (text === MISSING) return zeroPlain ? "0" : zero();
  // An amount hidden for privacy is replaced by mask characters, so a negative amount needs its
  // minus sign added separately.
  const minus = masked && (value as number) < 0 ? "-" : "";
  return `${plusSign(value)}${minus}${text}`;
}

function withCurrency(text: string, currency: string | null | undefined): string {
  if (!currency) return text;
  switch (currency.toUpperCase()) {
    case Currency.EUR:
      return `€ ${text}`;
    case Currency.GBP:
      return `£ ${text}`;
    case Currency.USD:
      return `$ ${text}`;
    case Currency.GBX:
      return `${text} GBX`;
    default:
      return `${text} ${currency}`;
  }
}

export const valuta = (value: unknown = 0, currency?: string | null, masked = false): string =>
  withCurrency(numberString(value, false, masked), currency);

export const signedValuta = (
  value: unknown = 0,
  currency?: string | null,
  masked = false,
): string => withCurrency(signedNumberString(value, false, masked), currency);

export const euro = (value: unknown, masked = false, signed = false): string =>
  (signed ? signedValuta : valuta)(value, Currency.EUR, masked);

/** Parses an amount that the reader typed, and returns NaN when the text is not a number. */
export const valutaToNumber = (text: string): number => readNumber(text, "price", separators());

export const quantityToNumber = (text: string): number =>
  readNumber(text, "quantity", separators());

export function parseJson(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}
