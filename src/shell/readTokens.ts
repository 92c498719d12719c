import { fetchClientToken } from "@/core/http/fetchClientToken";
import type { ClientToken, TokenState, UserToken } from "@/core/state/token";
import { toUserToken } from "@/core/tokens/renewAuth0Token";
import { SharedStorageService } from "@/core/tokens/SharedStorageService";
import { identityProvider } from "@/platform/identityProvider";

async function readClientToken(): Promise<ClientToken | undefined> {
  const shared = await SharedStorageService.getClientTokenFromSharedStorage();
  return shared ? { ...shared, type: "client" } : undefined;
}

/** The reader's token; one that has expired is renewed by the first request that needs it. */
async function readUserToken(): Promise<UserToken | undefined> {
  const credentials = await identityProvider.getStoredCredentials();
  if (credentials) return toUserToken(credentials);
  const shared = await SharedStorageService.getUserTokenFromSharedStorage();
  return shared ? { refreshToken: "", ...shared, type: "user" } : undefined;
}

/** What the app already knows of its reader and itself; the app's own token is fetched if need be. */
export async function readTokens(
  beforeDeadline: <Result>(promise: Promise<Result>) => Promise<Result>,
): Promise<TokenState> {
  const [token, stored] = await Promise.all([readUserToken(), readClientToken()]);
  // Without one, the first request that needs it fetches it.
  const clientToken = stored ?? (await beforeDeadline(fetchClientToken()).catch(() => undefined));
  return { token, clientToken };
}
