import { selectReader } from "@/core/presentReader";
import { actionSetUserToken, type ClientToken, type UserToken } from "@/core/state/token";
import { actionUserLogin, actionUserLogout, selectUserDetails } from "@/core/state/user";
import { fetchClientToken } from "@/core/tokens/clientToken";
import { toUserToken } from "@/core/tokens/renewAuth0Token";
import { SharedStorageService } from "@/core/tokens/SharedStorageService";
import { auth0 } from "@/platform/vendors/identityProvider";
import type { AppStore } from "../createStore";

/**
 * `RETRY_DELAY` is the delay in milliseconds between attempts to read the stored login, and `MAX_ATTEMPTS`
 * is the maximum number of attempts.
 */
const RETRY_DELAY = 3000;
const MAX_ATTEMPTS = 20;

/** Returns the client token for anonymous requests, fetching one if none is stored. */
export async function findClientToken(): Promise<ClientToken> {
  const shared = await SharedStorageService.getClientTokenFromSharedStorage();
  return shared ? { ...shared, type: "client" } : fetchClientToken();
}

/** Reads the reader's token without renewing it. Rejects if the storage cannot be read. */
export async function readUserToken(): Promise<UserToken | undefined> {
  const credentials = await auth0.getStoredCredentials();
  if (credentials) return toUserToken(credentials);
  const shared = await SharedStorageService.getUserTokenFromSharedStorage();
  return shared ? { refreshToken: "", ...shared, type: "user" } : undefined;
}

/**
 * Forgets a former reader whose details are still stored, and returns whether there was one. Their
 * logout may have been cut short when the app closed, or the storage may have been too slow for it.
 */
export function forgetFormerReader({ dispatch, getState }: AppStore, token?: UserToken): boolean {
  const { urn, loggedInAt = token?.loggedInAt } = selectUserDetails(getState());
  if (!urn || (token && loggedInAt === token.loggedInAt)) return false;
  // Both actions forget the stored reader, and a login keeps the one who is present.
  dispatch(token ? actionUserLogin() : actionUserLogout());
  return true;
}

/** Retries reading the stored login after the storage failed to respond at start-up. */
export async function findReader(store: AppStore): Promise<void> {
  for (let attempt = 0; attempt < MAX_ATTEMPTS; attempt += 1) {
    await new Promise((resolve) => setTimeout(resolve, RETRY_DELAY));
    if (selectReader(store.getState())) return;
    try {
      const token = await readUserToken();
      if (token) store.dispatch(actionSetUserToken(token));
      forgetFormerReader(store, token);
      return;
    } catch {
      // The stored login still cannot be read, so the next iteration tries again.
    }
  }
}
