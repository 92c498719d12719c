import type { Json } from "./optional";
import { toText } from "./toText";

/**
 * Copies fields that hold texts, so that no other type reaches the database or the screen. Throws if
 * a required field holds no text, whereas such an optional field is left out.
 */
export function copyTexts<Required extends string, Optional extends string = never>(
  source: Json,
  requiredKeys: readonly Required[],
  optionalKeys: readonly Optional[] = [],
): Record<Required, string> & Partial<Record<Optional, string>> {
  const copy: Record<string, string> = {};
  for (const key of [...requiredKeys, ...optionalKeys]) {
    const text = toText(source[key]);
    if (text !== undefined) copy[key] = text;
  }
  const missing = requiredKeys.find((key) => !(key in copy));
  if (missing) throw new Error(`The required key ${missing} holds no text`);
  return copy as ReturnType<typeof copyTexts<Required, Optional>>;
}
