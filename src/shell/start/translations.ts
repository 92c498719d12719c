import { ActionStatusEnum, getActionStatus } from "@/core/state/actionStatuses";
import { selectTranslationTimestamp } from "@/core/state/configuration";
import { actionResetTechnicalErrors } from "@/core/state/technicalErrors";
import { actionFetchTranslations } from "@/core/state/translations";
import { getLanguageKey, loadTranslationsFromStorage } from "@/design/texts/i18n";
import { keyValueStore } from "@/platform/storage/keyValueStore";
import type { AppStore } from "../createStore";

/** Holds the age of the server's texts as it was when they were last asked for. */
const TIMESTAMP_KEY = "SERVER_TRANSLATION_TIMESTAMP";

export async function fetchTranslations({ dispatch, getState }: AppStore): Promise<void> {
  dispatch(actionFetchTranslations(getLanguageKey()));
  try {
    await keyValueStore.set(TIMESTAMP_KEY, selectTranslationTimestamp(getState()) ?? "");
  } catch (error) {
    console.debug("The age of the texts was not kept:", error);
  }
  dispatch(actionResetTechnicalErrors());
}

/** Asks for the server's texts when they have changed since they were last asked for. */
export async function refreshTranslations(store: AppStore, timestamp: string): Promise<void> {
  const known = await keyValueStore.get(TIMESTAMP_KEY).catch(() => undefined);
  if (!known || Date.parse(timestamp) > Date.parse(known)) await fetchTranslations(store);
}

/** Resolves when the texts that were asked for are there, rejects when they could not be had. */
function untilFetched({ getState, subscribe }: AppStore): Promise<void> {
  const action = actionFetchTranslations(getLanguageKey());
  return new Promise((resolve, reject) => {
    const look = () => {
      const status = getActionStatus(getState(), action)?.status;
      if (status !== ActionStatusEnum.SUCCESS && status !== ActionStatusEnum.ERROR) return;
      unsubscribe();
      if (status === ActionStatusEnum.SUCCESS) resolve();
      else reject(new Error("The server's texts could not be fetched"));
    };
    const unsubscribe = subscribe(look);
    look();
  });
}

/** The texts that the first screen is drawn with: the server's, else the last ones it sent. */
export async function readFirstTexts(
  store: AppStore,
  beforeDeadline: (promise: Promise<void>) => Promise<void>,
): Promise<void> {
  try {
    await beforeDeadline(untilFetched(store));
  } catch {
    await loadTranslationsFromStorage(true);
  }
}
