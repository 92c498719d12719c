import { selectReader } from "@/core/presentReader";
import {
  actionSetUserToken,
  type ClientToken,
  type TokenState,
  type UserToken,
} from "@/core/state/token";
import { actionUserLogout, selectUserDetails } from "@/core/state/user";
import { fetchClientToken } from "@/core/tokens/clientToken";
import { toUserToken } from "@/core/tokens/renewAuth0Token";
import { SharedStorageService } from "@/core/tokens/SharedStorageService";
import { identityProvider } from "@/platform/identityProvider";
import type { AppStore } from "../createStore";

/** Milliseconds between two looks for the reader, and how many there are. */
const LOOK_PAUSE = 3000;
const LOOKS = 20;

async function readClientToken(): Promise<ClientToken | undefined> {
  const shared = await SharedStorageService.getClientTokenFromSharedStorage();
  return shared ? { ...shared, type: "client" } : undefined;
}

/** The reader's token; one that has expired is renewed by the first request that needs it. */
async function readUserToken(): Promise<UserToken | undefined> {
  const [credentials, shared] = await Promise.all([
    identityProvider.getStoredCredentials(),
    SharedStorageService.getUserTokenFromSharedStorage(),
  ]);
  if (credentials) return toUserToken(credentials);
  return shared ? { refreshToken: "", ...shared, type: "user" } : undefined;
}

/**
 * What the app already knows of its reader and itself; the app's own token is fetched if need be.
 * Rejects when the storage doesn't say in time whether somebody is logged in.
 */
export async function readTokens(
  beforeDeadline: <Result>(promise: Promise<Result>) => Promise<Result>,
): Promise<TokenState> {
  const [token, stored] = await beforeDeadline(Promise.all([readUserToken(), readClientToken()]));
  // Without one, the first request that needs it fetches it.
  const clientToken = stored ?? (await beforeDeadline(fetchClientToken()).catch(() => undefined));
  return { token, clientToken };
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
