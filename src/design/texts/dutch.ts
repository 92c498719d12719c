import { nl as dates } from "date-fns/locale/nl";
import type { LanguagePack } from "./languagePack";
import { nl as texts } from "./nl";

export const dutch: LanguagePack = { texts, dates };
