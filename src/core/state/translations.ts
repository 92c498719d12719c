import type { Action } from "../action";

export const ACTION_FETCH_TRANSLATIONS = "ACTION_FETCH_TRANSLATIONS";

/** Asks for the server's texts in a language, such as "nl-BE". */
export const actionFetchTranslations = (language: string): Action<{ language: string }> => ({
  type: ACTION_FETCH_TRANSLATIONS,
  payload: { language },
});
