import { copyMapper } from "@/core/mapping/copyMapper";
import type { LanguageList } from "./LanguageList";

export const LanguageListMapper = copyMapper<LanguageList>(
  "LanguageListMapper",
  [],
  ["_default", "nl-BE", "fr-BE", "en-UK"],
);
