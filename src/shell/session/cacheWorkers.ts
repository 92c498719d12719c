import { onlineManager } from "@tanstack/react-query";
import type { Action } from "@/core/action";
import { deleteDocumentsFolder } from "@/core/config/downloads";
import { call, put, type Steps, select } from "@/core/effects";
import { forgetQueries } from "@/core/http/queryClient";
import { actionCacheRemoveItemList, selectExpiredCacheItems } from "@/core/state/cache";
import { actionFetchAnonymousCampaigns } from "@/core/state/campaign";
import { actionRealmClear } from "@/core/state/realm";
import { subscriptionFetch } from "@/core/state/subscription";
import { selectUserIsLoggedIn } from "@/core/state/user";
import { resetStored } from "@/core/store/persistence";
import { snapshots } from "@/core/store/snapshots";
import { i18n } from "@/design/texts/i18n";
import { showToast } from "@/design/toast";
import { actionFetchWatchlistItems } from "@/markets/state/watchlist";
import { resetPlayer } from "@/media/resetPlayer";
import { NavigationService } from "@/navigation/navigationService";
import { eraseRemovedTexts, keyValueStore } from "@/platform/storage/keyValueStore";
import { epaper } from "@/platform/vendors/epaper";

/** Removes expired cache entries, except while offline, when they could not be fetched again. */
export function* cacheCleanupWorker(): Steps {
  if (!onlineManager.isOnline()) return;
  const expired = yield* select(selectExpiredCacheItems);
  yield* put(actionCacheRemoveItemList(expired.map(({ requestUrl }) => requestUrl)));
}

/**
 * Clears downloaded files, the podcast player, the database and the query cache on an app reset.
 */
export function* resetAppWorker({ payload }: Action<{ forced?: boolean }>): Steps {
  deleteDocumentsFolder();
  resetStored(snapshots, keyValueStore).catch((error) =>
    console.warn("The stored state could not be reset:", error),
  );
  const editions = epaper
    .removeAll()
    .catch((error) => console.warn("Editions could not be deleted:", error));
  resetPlayer().catch((error) => console.warn("The player could not be emptied:", error));
  yield* put(actionRealmClear());
  yield* call(forgetQueries);
  editions
    .then(eraseRemovedTexts)
    .catch((error) => console.warn("Removed texts could not be erased:", error));
  if (!payload.forced) return;
  // The reader stays logged in after clearing the cache, so the subscription and the watchlist,
  // which are normally fetched at login, must be fetched again here.
  yield* put(subscriptionFetch());
  yield* put(actionFetchWatchlistItems());
  if (!(yield* select(selectUserIsLoggedIn))) yield* put(actionFetchAnonymousCampaigns());
  showToast(i18n.t("menu.about.toastMessage"));
  NavigationService.reset();
}
