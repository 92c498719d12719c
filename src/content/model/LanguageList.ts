/** One text in the languages that the content API knows; "_default" serves every reader. */
export type LanguageList = {
  _default?: string;
  "nl-BE"?: string;
  "fr-BE"?: string;
  "en-UK"?: string;
};
