import { CORVANE_ONBOARDING } from "../core/onboarding";
import { restoreQueries } from "../core/queryClient";
import {
  actionUserLogin,
  actionUserLogout,
  selectUserDetails,
  selectUserIsLoggedIn,
} from "../core/state/user";
import { identityProvider } from "../platform/identityProvider";
import { keyValueStore } from "../platform/keyValueStore";
import { splash } from "../platform/splash";
import { type AppStore, createStore } from "./createStore";
import { beforeDeadline } from "./deadline";
import { readTokens } from "./readTokens";
import { startSession } from "./startSession";
import { startVendors } from "./startVendors";
import { readFirstTexts } from "./translations";

const ignore = () => undefined;

/** All that must be known before there is something to see; ends at the deadline at the latest. */
export async function startUp(): Promise<AppStore> {
  splash.keep();
  startVendors();
  const queries = restoreQueries();
  const login = await beforeDeadline(identityProvider.finishLogin()).catch(ignore);
  // The login pages are the last thing that the introduction leads to.
  if (login) keyValueStore.set(CORVANE_ONBOARDING, "true").catch(ignore);

  const token = await readTokens(beforeDeadline).catch(ignore);
  const { store, persistor } = createStore(token && { token });
  await Promise.all([persistor.restored, beforeDeadline(queries).catch(ignore)]);

  const state = store.getState();
  const isLogoutUnfinished = token && !selectUserIsLoggedIn(state) && selectUserDetails(state).urn;
  if (login === "loggedIn") store.dispatch(actionUserLogin());
  else if (isLogoutUnfinished) store.dispatch(actionUserLogout());
  await startSession(store).catch((error) => console.warn("The session began badly:", error));
  await readFirstTexts(store, beforeDeadline);
  return store;
}
