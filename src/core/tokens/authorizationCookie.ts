import { addDays } from "date-fns/addDays";
import { cookies } from "@/platform/storage/cookies";
import type { Cookie } from "@/platform/storage/cookies/types";
import { encodeBase64 } from "@/platform/system/encoding";
import { BuildConfig } from "../config/buildConfig";
import { isOwnHost, readHost } from "../ownSite";
import type { UserToken } from "../state/token";

const NAME = "Authorization";
const LIFETIME_DAYS = 7;
const LOOPBACK = /^(localhost|127\.0\.0\.1|.+\.localhost)$/;

/** Creates the cookie that logs the app's reader in on the brand's website. */
export function createAuthorizationCookie(token: UserToken | undefined): Cookie | undefined {
  if (!token) return undefined;
  const now = new Date();
  const content = {
    access_token: token.accessToken,
    token_type: "bearer",
    refresh_token: token.refreshToken,
    expires_in: token.expires,
    scope: "openid profile email offline_access",
    set_on: now.getTime(),
  };
  return {
    name: NAME,
    value: encodeBase64(JSON.stringify(content)),
    domain: BuildConfig.DOMAIN,
    path: "/",
    version: "1",
    expires: addDays(now, LIFETIME_DAYS).toISOString(),
  };
}

/** Tokens are sent only to HTTPS pages of the brand's own site. Local hosts may use HTTP. */
export function mayCarryLogin(address: string): boolean {
  const host = readHost(address);
  if (!host || !isOwnHost(host)) return false;
  return /^https:/i.test(address) || LOOPBACK.test(host);
}

/** Sets the login cookie and returns whether the page at the URL will recognise the reader. */
export async function setAuthorizationCookie(token: UserToken, address: string): Promise<boolean> {
  const cookie = createAuthorizationCookie(token);
  return cookie !== undefined && mayCarryLogin(address) && cookies.set(cookie, address);
}

/** Removes the login cookie of the brand's website. */
export const removeAuthorizationCookie = () =>
  cookies.remove(NAME, `https://${BuildConfig.DOMAIN}/`);

/** Removes the login cookie of the website shown in a web view, and reloads the web page. */
export async function clearAuthCookieFromUrl(
  url: string,
  webView: { reload(): void } | null,
): Promise<void> {
  await cookies.remove(NAME, url);
  webView?.reload();
}
