import type { LanguageList } from "../../content/model/LanguageList";
import { getLanguageKey } from "../../design/texts/i18n";

/** The name in the app's language, also an empty one, or the fallback (as a rule the ticker). */
export function getStockMarketName(fallback = "", names?: LanguageList): string {
  return names?.[getLanguageKey()] ?? names?._default ?? fallback;
}
