import { getTranslation } from "@/content/model/getTranslation";
import type { LanguageList } from "@/content/model/LanguageList";

/**
 * Returns a security's name in the app's language, even if it is empty, or else the fallback
 * (usually the ticker).
 */
export const getStockMarketName = (fallback = "", names?: LanguageList): string =>
  getTranslation(names, fallback);
