import { selectReader } from "@/core/presentReader";
import { actionSetUserToken, type ClientToken, type UserToken } from "@/core/state/token";
import { actionUserLogout, selectUserDetails } from "@/core/state/user";
import { fetchClientToken } from "@/core/tokens/clientToken";
import { toUserToken } from "@/core/tokens/renewAuth0Token";
import { SharedStorageService } from "@/core/tokens/SharedStorageService";
import { identityProvider } from "@/platform/vendors/identityProvider";
import type { AppStore } from "../createStore";

/** Milliseconds between two looks for the reader, and how many there are. */
const LOOK_PAUSE = 3000;
const LOOKS = 20;

/** The app's own token, fetched if none is stored. */
export async function findClientToken(): Promise<ClientToken> {
  const shared = await SharedStorageService.getClientTokenFromSharedStorage();
  return shared ? { ...shared, type: "client" } : fetchClientToken();
}

/**
 * The reader's token; one that has expired is renewed by the first request that needs it. Rejects
 * when the storage doesn't say whether somebody is logged in.
 */
export async function readUserToken(): Promise<UserToken | undefined> {
  const [credentials, shared] = await Promise.all([
    identityProvider.getStoredCredentials(),
    SharedStorageService.getUserTokenFromSharedStorage(),
  ]);
  if (credentials) return toUserToken(credentials);
  return shared ? { refreshToken: "", ...shared, type: "user" } : undefined;
}

/** Goes on looking for the reader after a start without an answer: until then nothing is decided. */
export async function findReader({ dispatch, getState }: AppStore): Promise<void> {
  for (let look = 0; look < LOOKS; look += 1) {
    await new Promise((resolve) => setTimeout(resolve, LOOK_PAUSE));
    if (selectReader(getState())) return;
    try {
      const token = await readUserToken();
      if (token) dispatch(actionSetUserToken(token));
      else if (selectUserDetails(getState()).urn) dispatch(actionUserLogout());
      return;
    } catch {
      // Still no answer.
    }
  }
}
