import { decodeHtml } from "./decodeHtml";

// In a browser these run inside the app's own page or read what is not theirs.
const refusedSchemes = new Set(["javascript", "data", "file", "blob"]);

/**
 * The one test of an address from outside, whether it comes from HTML or as plain text. It reads
 * the scheme as a browser does: references decoded, blanks and control characters dropped.
 */
export function isSafeHref(address: string): boolean {
  // biome-ignore lint/suspicious/noControlCharactersInRegex: browsers skip them in a scheme.
  const text = decodeHtml(address).replace(/[\s\0-\x1f\x7f-\xa0\u200b-\u200f\ufeff]/g, "");
  const start = text.split(/[:/?#]/, 1)[0];
  // A reference that is still there may stand for any character, also for the colon.
  if (start.includes("&")) return false;
  return text[start.length] !== ":" || !refusedSchemes.has(start.toLowerCase());
}
