import type { Action } from "../action";

export const ACTION_FETCH_TRANSLATIONS = "ACTION_FETCH_TRANSLATIONS";

/** Fetches the server's translations for a language, such as "nl-BE". */
export const actionFetchTranslations = (language: string): Action<{ language: string }> => ({
  type: ACTION_FETCH_TRANSLATIONS,
  payload: { language },
});
