import { identityProvider } from "@/platform/vendors/identityProvider";
import { type Credentials, LoginOverError } from "@/platform/vendors/identityProvider/types";
import { hideToken } from "../log/redact";
import type { UserToken } from "../state/token";

/** From here on the token is known to the log, which never shows it. */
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

/** Another tab may have logged in another reader, whose token is not for this one. */
const isOfSameLogin = (credentials: Credentials, { loggedInAt }: UserToken) =>
  credentials.loggedInAt === loggedInAt;

/**
 * The identity provider's present token, which renews itself when it must. `onNew` hears of it only
 * when it differs from the current one; without an answer the current one stays.
 */
export async function renewAuth0Token(
  current?: UserToken,
  onNew?: (token: UserToken) => void,
): Promise<UserToken | undefined> {
  try {
    const credentials = await identityProvider.getCredentials();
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
 * The token to send instead of one that a server has refused, whatever its expiry says: the clock may
 * have been wrong. Nothing when none is to be had now; that decides nothing about the login.
 */
export async function replaceRefusedToken(
  refused: UserToken,
): Promise<UserToken | "loginOver" | undefined> {
  try {
    const credentials = await identityProvider.getCredentials(refused.accessToken);
    const isNew = credentials.accessToken !== refused.accessToken;
    return isNew && isOfSameLogin(credentials, refused) ? toUserToken(credentials) : undefined;
  } catch (error) {
    return error instanceof LoginOverError ? "loginOver" : undefined;
  }
}
