import type { Json } from "./optional";
import { toText } from "./toText";

/**
 * Copies fields that hold texts, so that no other type reaches the database or the screen. Throws if
 * a required field is missing or has another type. Such an optional field is left out, and so is any
 * field that holds null.
 */
export function copyTexts(
  source: Json,
  requiredKeys: readonly string[],
  optionalKeys: readonly string[] = [],
): Record<string, string> {
  for (const key of requiredKeys) {
    const isText = source[key] === null || typeof source[key] === "string";
    if (!isText) throw new Error(`The required key ${key} holds no text`);
  }
  const texts = [...requiredKeys, ...optionalKeys].flatMap((key) => {
    const text = toText(source[key]);
    return text === undefined ? [] : [[key, text]];
  });
  return Object.fromEntries(texts);
}
