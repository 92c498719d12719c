import { auth0 } from "@/platform/vendors/identityProvider";
import { type Credentials, LoginOverError } from "@/platform/vendors/identityProvider/types";
import { hideToken } from "../log/redact";
import type { UserToken } from "../state/token";

/** Converts credentials to a user token and registers the token for redaction in the log. */
export function toUserToken(credentials: Credentials): UserToken {
  const { accessToken, refreshToken, expiresAt, loggedInAt } = credentials;
  const expires = expiresAt * 1000;
  const token: UserToken = {
    accessToken,
    refreshToken,
    expires,
    type: "user",
    isAuth0UserToken: true,
    loggedInAt,
  };
  hideToken(token);
  return token;
}

/** Another browser tab may have logged in another reader, whose token this tab must not use. */
const isOfSameLogin = (credentials: Credentials, { loggedInAt }: UserToken) =>
  credentials.loggedInAt === loggedInAt;

/**
 * Returns the identity provider's token, which it renews when needed. `onNew` is called only if the
 * token has changed. If the provider does not respond, the current token is kept.
 */
export async function renewAuth0Token(
  current?: UserToken,
  onNew?: (token: UserToken) => void,
): Promise<UserToken | undefined> {
  try {
    const credentials = await auth0.getCredentials();
    if (credentials.accessToken === current?.accessToken) return current;
    if (current && !isOfSameLogin(credentials, current)) return current;
    const token = toUserToken(credentials);
    onNew?.(token);
    return token;
  } catch {
    return current;
  }
}

/**
 * Renews a token that a server rejected, even if the token has not expired by the device's clock,
 * which may be wrong. Returns undefined if no new token is available now; the login may still be
 * valid.
 */
export async function replaceRefusedToken(
  refused: UserToken,
): Promise<UserToken | "loginOver" | undefined> {
  try {
    const credentials = await auth0.getCredentials(refused.accessToken);
    const isNew = credentials.accessToken !== refused.accessToken;
    return isNew && isOfSameLogin(credentials, refused) ? toUserToken(credentials) : undefined;
  } catch (error) {
    return error instanceof LoginOverError ? "loginOver" : undefined;
  }
}
