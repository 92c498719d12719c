import { identityProvider } from "../../platform/identityProvider";
import { hideToken } from "../log/redact";
import type { UserToken } from "../state/token";

/**
 * The identity provider's present token, which renews itself when it must. `onNew` hears of it only
 * when it differs from the current one; without an answer the current one stays.
 */
export async function renewAuth0Token(
  current?: UserToken,
  onNew?: (token: UserToken) => void,
): Promise<UserToken | undefined> {
  try {
    const { accessToken, refreshToken, expiresAt } = await identityProvider.getCredentials();
    if (accessToken === current?.accessToken) return current;
    const token: UserToken = {
      accessToken,
      refreshToken,
      expires: expiresAt * 1000,
      type: "user",
      isAuth0UserToken: true,
    };
    hideToken(token);
    onNew?.(token);
    return token;
  } catch {
    return current;
  }
}
