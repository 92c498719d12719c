import { ActionStatusEnum, getActionStatus } from "@/core/state/actionStatuses";
import { selectTranslationTimestamp } from "@/core/state/configuration";
import { actionResetTechnicalErrors } from "@/core/state/technicalErrors";
import { actionFetchTranslations } from "@/core/state/translations";
import { getLanguageKey, loadTranslationsFromStorage } from "@/design/texts/i18n";
import { keyValueStore } from "@/platform/storage/keyValueStore";
import type { AppStore } from "../createStore";
import { beforeDeadline, beforeLastReads } from "./deadline";

/** The storage key for the version timestamp of the translations that were last fetched. */
const TIMESTAMP_KEY = "SERVER_TRANSLATION_TIMESTAMP";

export function fetchTranslations({ dispatch, getState }: AppStore): void {
  dispatch(actionFetchTranslations(getLanguageKey()));
  keyValueStore
    .set(TIMESTAMP_KEY, selectTranslationTimestamp(getState()) ?? "")
    .catch((error) => console.debug("The age of the texts was not kept:", error));
  dispatch(actionResetTechnicalErrors());
}

/** Fetches the translations if they have changed on the server since the last fetch. */
export async function refreshTranslations(store: AppStore, timestamp: string): Promise<void> {
  const known = await keyValueStore.get(TIMESTAMP_KEY).catch(() => undefined);
  if (!known || Date.parse(timestamp) > Date.parse(known)) fetchTranslations(store);
}

/** Resolves when the translations request succeeds, and rejects when it fails. */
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

/** Loads the translations for the first screen from the server, or else from the cache. */
export async function readFirstTexts(store: AppStore): Promise<void> {
  try {
    await beforeLastReads(untilFetched(store));
  } catch {
    await beforeDeadline(loadTranslationsFromStorage(true)).catch(() => undefined);
  }
}
