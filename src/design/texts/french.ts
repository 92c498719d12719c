import { fr as dates } from "date-fns/locale/fr";
import { fr as texts } from "./fr";
import type { LanguagePack } from "./languagePack";

export const french: LanguagePack = { texts, dates };
