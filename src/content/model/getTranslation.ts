import { toText } from "@/core/mapping/toText";
import { getLanguageKey } from "@/design/texts/i18n";
import type { LanguageList } from "./LanguageList";

/**
 * Returns a text's translation in the brand's language. An empty string counts as a valid
 * translation.
 */
export function getTranslation(list: LanguageList | null | undefined, fallback: string): string;
export function getTranslation(
  list: LanguageList | null | undefined,
  fallback?: string,
): string | undefined;
export function getTranslation(list?: LanguageList | null, fallback?: string): string | undefined {
  return toText(list?.[getLanguageKey()]) ?? toText(list?._default) ?? fallback;
}
