import { restoreQueries } from "@/core/http/queryClient";
import { actionSetClientToken, type TokenState } from "@/core/state/token";
import { actionResumePushLogout, actionUserLogin } from "@/core/state/user";
import type { Persistor } from "@/core/store/persistence";
import { showLoginFailure } from "@/core/useAuthentication";
import { fetchLanguagePack } from "@/design/texts/languagePack";
import { splash } from "@/platform/system/splash";
import { auth0 } from "@/platform/vendors/identityProvider";
import { type AppStore, createStore } from "../createStore";
import { beforeDeadline, beforeLastReads } from "./deadline";
import { fetchFirstHome } from "./fetchFirstHome";
import { isIntroduced, keepIntroduced, readIntroduced } from "./introduction";
import { readStoredHome } from "./readStoredHome";
import { findClientToken, findReader, forgetFormerReader, readUserToken } from "./readTokens";
import { startSession } from "./startSession";
import { startVendors } from "./startVendors";
import { readFirstTexts } from "./translations";

const ignore = () => undefined;

/** Returns the reader's token, if there is one, or undefined if the storage cannot be read. */
export const initialTokenCheck = (): Promise<TokenState | undefined> =>
  beforeLastReads(readUserToken()).then((token) => ({ token }), ignore);

export type Started = { store: AppStore; persistor: Persistor };

/**
 * Loads everything that the first screen needs, but waits no longer than the start-up time limit.
 */
export async function startUp(): Promise<Started> {
  splash.keep();
  const clientToken = beforeLastReads(findClientToken()).catch(ignore);
  const language = fetchLanguagePack();
  startVendors();
  const queries = restoreQueries().catch(ignore);
  const login = await beforeLastReads(auth0.finishLogin()).catch(ignore);
  // Login is the last onboarding step, so returning from it completes the onboarding.
  if (login) keepIntroduced();

  const reader = await initialTokenCheck();
  const { store, persistor } = createStore(reader && { token: reader });
  await Promise.all([persistor.restored, beforeDeadline(queries).catch(ignore)]);
  const ownToken = clientToken.then(
    (token) => token && store.dispatch(actionSetClientToken(token)),
  );
  // Requests of a logged-out reader need an anonymous client token. Start-up waits for that token,
  // because otherwise each of the first requests would fetch one separately.
  if (!reader?.token) await ownToken;

  const home = beforeDeadline(readStoredHome()).catch(ignore);
  const introduction = readIntroduced();

  if (login === "loggedIn") store.dispatch(actionUserLogin());
  // Redux state is persisted only after the first screen, but a former reader's details go at once.
  else if (reader && forgetFormerReader(store, reader.token)) persistor.flush();
  else store.dispatch(actionResumePushLogout());
  if (!reader) findReader(store);
  const firstHome = beforeDeadline(fetchFirstHome(store)).catch(ignore);
  try {
    startSession(store);
  } catch (error) {
    console.warn("The session began badly:", error);
  }
  await readFirstTexts(store);
  await Promise.all([home, language, introduction]);
  // A new reader sees the onboarding first, which needs no news.
  if (isIntroduced()) await firstHome;
  if (login === "failed") showLoginFailure();
  return { store, persistor };
}
