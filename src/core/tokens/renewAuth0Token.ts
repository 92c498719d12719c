import { identityProvider } from "@/platform/identityProvider";
import type { Credentials } from "@/platform/identityProvider/types";
import { hideToken } from "../log/redact";
import type { UserToken } from "../state/token";
import { isTokenExpired } from "./tokenChecks";

/** From here on the token is known to the log, which never shows it. */
export function toUserToken({ accessToken, refreshToken, expiresAt }: Credentials): UserToken {
  const expires = expiresAt * 1000;
  const token: UserToken = {
    accessToken,
    refreshToken,
    expires,
    type: "user",
    isAuth0UserToken: true,
  };
  hideToken(token);
  return token;
}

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
    const token = toUserToken(credentials);
    onNew?.(token);
    return token;
  } catch {
    return current;
  }
}

/**
 * Whether a refused reader's token means that the login has ended. A token that has merely expired,
 * while the identity provider cannot be reached to renew it, says nothing.
 */
export async function isLoginOver(): Promise<boolean> {
  const token = await renewAuth0Token();
  return !token || !isTokenExpired(token);
}
