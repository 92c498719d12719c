import { onlineManager } from "@tanstack/react-query";
import { i18n } from "../../design/texts/i18n";
import { showToast } from "../../design/toast";
import { NavigationService } from "../../navigation/navigationService";
import { files } from "../../platform/files";
import type { Action, PlainAction } from "../action";
import { call, put, type Steps, select } from "../effects";
import { forgetQueries } from "../queryClient";
import { actionCacheRemoveItemList, selectExpiredCacheItems } from "../state/cache";
import { actionRealmClear } from "../state/realm";

/** Expired entries stay while the device is offline: their data is all that the reader has. */
export function* cacheCleanupWorker(_action: PlainAction): Steps {
  if (!onlineManager.isOnline()) return;
  const expired = yield* select(selectExpiredCacheItems);
  yield* put(actionCacheRemoveItemList(expired.map(({ requestUrl }) => requestUrl)));
}

/** The app keeps nothing else in its documents folder that is its own to delete. */
function deleteDownloads(): void {
  files
    .remove(`${files.documentsPath}/downloads`)
    .catch((error) => console.warn("The downloads could not be deleted:", error));
}

/** Clears what lies outside the store, which the reducers have emptied by now. */
export function* resetAppWorker({ payload }: Action<{ forced?: boolean }>): Steps {
  deleteDownloads();
  yield* put(actionRealmClear());
  yield* call(forgetQueries);
  if (!payload.forced) return;
  showToast(i18n.t("menu.about.toastMessage"));
  NavigationService.reset();
}
