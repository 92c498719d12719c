import { getTranslation } from "@/content/model/getTranslation";
import type { LanguageList } from "@/content/model/LanguageList";

/** The name in the app's language, also an empty one, or the fallback (as a rule the ticker). */
export const getStockMarketName = (fallback = "", names?: LanguageList): string =>
  getTranslation(names, fallback);
