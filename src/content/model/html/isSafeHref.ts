import { decodeHtml } from "./decodeHtml";

// In a browser, URLs with these schemes can run code in the app's page or read local data.
const refusedSchemes = new Set(["javascript", "data", "file", "blob"]);

/**
 * Checks whether an external URL is safe to open. The scheme is read as a browser reads it:
 * character references are decoded, and whitespace and control characters are dropped.
 */
export function isSafeHref(address: string): boolean {
  // biome-ignore lint/suspicious/noControlCharactersInRegex: browsers skip control characters in a URL scheme.
  const text = decodeHtml(address).replace(/[\s\0-\x1f\x7f-\xa0\u200b-\u200f\ufeff]/g, "");
  const start = text.split(/[:/?#]/, 1)[0];
  // Rejects a URL whose possible scheme contains "&", because an undecoded HTML character reference
  // could stand for any character, including the colon that ends a scheme.
  if (start.includes("&")) return false;
  return text[start.length] !== ":" || !refusedSchemes.has(start.toLowerCase());
}
