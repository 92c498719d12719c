import { actionRemoveBookmark, selectBookmarks } from "@/content/state/bookmark";
import type { Action } from "@/core/action";
import { BuildConfig } from "@/core/config/buildConfig";
import { call, put, type Steps, select } from "@/core/effects";
import { actionLogMessage, LogMessageType } from "@/core/log/logMessage";
import { summariseError } from "@/core/log/redact";
import { selectReader } from "@/core/presentReader";
import { actionCacheClear, actionResetApp } from "@/core/state/cache";
import { actionConfigurationRemoveKeyAccount } from "@/core/state/configuration";
import { actionRemoveUserToken, type UserToken } from "@/core/state/token";
import {
  actionRemoveUserDetail,
  actionSetUserHasInvestorSubscriptions,
  actionSetUserHasSubscriptions,
  selectUserDetails,
  setUserDetails,
} from "@/core/state/user";
import { removeAuthorizationCookie } from "@/core/tokens/authorizationCookie";
import { SharedStorageService } from "@/core/tokens/SharedStorageService";
import { within } from "@/core/within";
import { refreshPodcasts } from "@/media/queries/refreshPodcasts";
import { AuthService } from "@/platform/storage/authModule";
import { identityProvider } from "@/platform/vendors/identityProvider";
import { push } from "@/platform/vendors/push";
import { fetchTopics } from "@/platform/vendors/push/fetchTopics";

/** Milliseconds that the push service may hold up a logout. */
const PUSH_LIMIT = 5000;

async function editReaderTopics(edit: (id: string) => Promise<void>): Promise<void> {
  const topics = await fetchTopics(BuildConfig.AIRSHIP_PREFERENCE_CENTER_LOGGED_IN_ID);
  await Promise.all(topics.map(({ subscription_id }) => edit(subscription_id)));
}

/** The reader's topics are extras: what the push service fails at goes to the log only. */
function* followReaderTopics(worker: "login" | "logout", limit?: number): Steps {
  try {
    const edited = editReaderTopics(worker === "login" ? push.subscribe : push.unsubscribe);
    yield* call(() => (limit ? within(limit, edited) : edited));
  } catch (error) {
    const message = `Error Airship in ${worker} worker get configuration: ${summariseError(error).message}`;
    yield* put(actionLogMessage(LogMessageType.AIRSHIP_ERROR, message));
  }
}

export function* userLoginWorker(): Steps {
  // The end of the app can cut a logout short.
  if ((yield* select(selectUserDetails)).urn) yield* forgetReader();
  yield* put(actionCacheClear());
  yield* followReaderTopics("login");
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

/** Undoes a login, whoever asked for it: nothing of the reader stays behind. */
export function* userLogoutWorker(): Steps {
  const leaving = yield* select(selectReader);
  yield* followReaderTopics("logout", PUSH_LIMIT);
  // Whoever has logged in meanwhile stays: that login has cleared up already.
  const present = yield* select(selectReader);
  if (present && present !== leaving) return;
  // Nobody waits for this one.
  push.resetContact().catch(() => undefined);
  // A token left behind would log the reader in again at the next start. The login goes first: other
  // tabs then write nothing of the reader any more.
  const forgotten = Promise.allSettled([
    identityProvider.clearCredentials(),
    SharedStorageService.removeUserTokenInSharedStorage(),
    AuthService.setHasSubscription(false),
    removeAuthorizationCookie(),
  ]);
  yield* put(actionRemoveUserToken());
  yield* forgetReader();
  yield* call(() => forgotten);
}

/** Another reader may hear other podcasts. */
export function* userTokenWorker({ payload }: Action<{ token?: UserToken } | undefined>): Steps {
  if (!payload?.token?.accessToken) return;
  yield* call(refreshPodcasts);
}
