import { actionRemoveBookmark, selectBookmarks } from "@/content/state/bookmark";
import { call, put, type Steps, select } from "@/core/effects";
import { selectReader } from "@/core/presentReader";
import { actionCacheClear, actionResetApp } from "@/core/state/cache";
import { actionConfigurationRemoveKeyAccount } from "@/core/state/configuration";
import { actionRemoveUserToken } from "@/core/state/token";
import {
  actionRemoveUserDetail,
  actionSetUserHasInvestorSubscriptions,
  actionSetUserHasSubscriptions,
  selectUserDetails,
  setUserDetails,
} from "@/core/state/user";
import { removeAuthorizationCookie } from "@/core/tokens/authorizationCookie";
import { SharedStorageService } from "@/core/tokens/SharedStorageService";
import { AuthService } from "@/platform/storage/authModule";
import { auth0 } from "@/platform/vendors/identityProvider";
import { joinPush, leavePush } from "./pushWorkers";

export function* userLoginWorker(): Steps {
  // If user details are still stored, they are cleared first. They can be left over from a logout
  // during which the app was closed.
  if ((yield* select(selectUserDetails)).urn) yield* forgetReader();
  yield* put(actionCacheClear());
  yield* joinPush();
}

function* forgetReader(): Steps {
  yield* put(actionRemoveUserDetail());
  yield* put(actionConfigurationRemoveKeyAccount());
  yield* put(setUserDetails({ email: "", preflight: false, urn: "" }));
  yield* put(actionSetUserHasSubscriptions(false));
  yield* put(actionSetUserHasInvestorSubscriptions(false));
  for (const { urn } of yield* select(selectBookmarks)) yield* put(actionRemoveBookmark(urn));
  yield* put(actionResetApp());
}

/**
 * Logs the reader out: clears their credentials and data on the device first, and notifies the push
 * service afterwards.
 */
export function* userLogoutWorker(): Steps {
  // When a login expires, every rejected request dispatches a logout; all but the first are
  // ignored.
  if (!(yield* select(selectReader)) && !(yield* select(selectUserDetails)).urn) return;
  // The credentials are cleared before the Redux store, so that other browser tabs notice the
  // logout and stop saving this reader's data.
  const forgotten = Promise.allSettled([
    removeAuthorizationCookie(),
    auth0.clearCredentials(),
    SharedStorageService.removeUserTokenInSharedStorage(),
    AuthService.setHasSubscription(false),
  ]);
  yield* put(actionRemoveUserToken());
  yield* forgetReader();
  yield* leavePush();
  yield* call(() => forgotten);
}
