import { selectReader } from "@/core/presentReader";
import { actionSetUserToken, type ClientToken, type UserToken } from "@/core/state/token";
import { actionUserLogout, selectUserDetails } from "@/core/state/user";
import { fetchClientToken } from "@/core/tokens/clientToken";
import { toUserToken } from "@/core/tokens/renewAuth0Token";
import { SharedStorageService } from "@/core/tokens/SharedStorageService";
import { identityProvider } from "@/platform/vendors/identityProvider";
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
  const [credentials, shared] = await Promise.all([
    identityProvider.getStoredCredentials(),
    SharedStorageService.getUserTokenFromSharedStorage(),
  ]);
  if (credentials) return toUserToken(credentials);
  return shared ? { refreshToken: "", ...shared, type: "user" } : undefined;
}

/** Retries reading the stored login after the storage failed to respond at start-up. */
export async function findReader({ dispatch, getState }: AppStore): Promise<void> {
  for (let attempt = 0; attempt < MAX_ATTEMPTS; attempt += 1) {
    await new Promise((resolve) => setTimeout(resolve, RETRY_DELAY));
    if (selectReader(getState())) return;
    try {
      const token = await readUserToken();
      if (token) dispatch(actionSetUserToken(token));
      else if (selectUserDetails(getState()).urn) dispatch(actionUserLogout());
      return;
    } catch {
      // The stored login still cannot be read, so the next iteration tries again.
    }
  }
}
