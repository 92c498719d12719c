import { restoreQueries } from "@/core/http/queryClient";
import { actionSetClientToken } from "@/core/state/token";
import {
  actionResumePushLogout,
  actionUserLogin,
  actionUserLogout,
  selectUserDetails,
  selectUserIsLoggedIn,
} from "@/core/state/user";
import type { Persistor } from "@/core/store/persistence";
import { showLoginFailure } from "@/core/useAuthentication";
import { fetchLanguagePack } from "@/design/texts/languagePack";
import { keyValueStore } from "@/platform/storage/keyValueStore";
import { splash } from "@/platform/system/splash";
import { identityProvider } from "@/platform/vendors/identityProvider";
import { type AppStore, createStore } from "../createStore";
import { beforeDeadline } from "./deadline";
import { fetchFirstHome } from "./fetchFirstHome";
import { CORVANE_ONBOARDING, keepIntroduced } from "./introduction";
import { readStoredHome } from "./readStoredHome";
import { findClientToken, findReader, readUserToken } from "./readTokens";
import { startSession } from "./startSession";
import { startVendors } from "./startVendors";
import { readFirstTexts } from "./translations";

const ignore = () => undefined;

export type Started = { store: AppStore; persistor: Persistor; isIntroduced: boolean };

/**
 * Loads everything that the first screen needs, but waits no longer than the start-up time limit.
 */
export async function startUp(): Promise<Started> {
  splash.keep();
  const clientToken = beforeDeadline(findClientToken()).catch(ignore);
  const language = fetchLanguagePack();
  startVendors();
  const queries = restoreQueries().catch(ignore);
  const login = await beforeDeadline(identityProvider.finishLogin()).catch(ignore);
  // Login is the last onboarding step, so returning from it completes the onboarding.
  if (login) keepIntroduced();

  const reader = await beforeDeadline(readUserToken()).then((token) => ({ token }), ignore);
  const { store, persistor } = createStore(reader && { token: reader });
  await Promise.all([persistor.restored, beforeDeadline(queries).catch(ignore)]);
  const ownToken = clientToken.then(
    (token) => token && store.dispatch(actionSetClientToken(token)),
  );
  // Requests of a logged-out reader need an anonymous client token. Start-up waits for that token,
  // because otherwise each of the first requests would fetch one separately.
  if (!reader?.token) await ownToken;

  const home = beforeDeadline(readStoredHome()).catch(ignore);
  // If storage cannot be read, onboarding counts as completed, so that it does not appear at every
  // start.
  const introduction = beforeDeadline(keyValueStore.get(CORVANE_ONBOARDING)).catch(() => "true");

  const state = store.getState();
  const isReaderGone = reader && !selectUserIsLoggedIn(state) && selectUserDetails(state).urn;
  if (login === "loggedIn") store.dispatch(actionUserLogin());
  // Completes the logout if the app was closed in the middle of one during its previous run.
  else if (isReaderGone) store.dispatch(actionUserLogout());
  else store.dispatch(actionResumePushLogout());
  if (!reader) findReader(store);
  const firstHome = fetchFirstHome(store).catch(ignore);
  await startSession(store).catch((error) => console.warn("The session began badly:", error));
  await readFirstTexts(store, beforeDeadline);
  await Promise.all([home, firstHome, language]);
  if (login === "failed") showLoginFailure();
  return { store, persistor, isIntroduced: Boolean(login || (await introduction)) };
}
