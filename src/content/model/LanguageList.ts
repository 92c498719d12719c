/** The translations of a text, by locale. "_default" is the text for any language. */
export type LanguageList = {
  _default?: string;
  "nl-BE"?: string;
  "fr-BE"?: string;
  "en-UK"?: string;
};
