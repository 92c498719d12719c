/*
 * Gets login tokens from the identity provider, stores them as one JSON text and renews them when
 * they have expired. Both a fresh login and a renewal go through fetchCredentials, which stores
 * its result before returning it. Callers ask getCredentials, which contacts the provider only
 * when the stored token has run out.
 */
import { buildValue } from "../buildConfig";
import { RefusedError, request } from "../request";
import { tokenStore } from "../tokenStore";
import type { Credentials } from "./types";

const KEY = "credentials";

type TokenAnswer = { access_token?: string; refresh_token?: string; expires_in?: number };

/** An address at the provider; plain HTTP only on this machine. */
export function providerAddress(path: string): string {
  const domain = buildValue("AUTH0_DOMAIN");
  // The pattern must match the whole domain: "login.localhost:3000" gets http, "localhost.example"
  // gets https.
  const isLocal = /^(localhost|127\.0\.0\.1|[^/:]+\.localhost)(:\d+)?$/.test(domain);
  return `${isLocal ? "http" : "https"}://${domain}/${path}`;
}

export async function getStoredCredentials(): Promise<Credentials | undefined> {
  const text = await tokenStore.get(KEY);
  return text ? JSON.parse(text) : undefined;
}

async function fetchCredentials(
  loggedInAt: number,
  form: Record<string, string>,
): Promise<Credentials> {
  // Counted from here: after a slow answer the token must not seem valid for longer than it is.
  const start = Math.floor(Date.now() / 1000);
  const answer = (await request(providerAddress("oauth/token"), {
    method: "POST",
    form: { client_id: buildValue("AUTH0_CLIENT_ID"), ...form },
  })) as TokenAnswer | undefined;
  // A renewal may be answered without a new refresh token, and the one sent then stays in use. A
  // code exchange sends none, so there the answer must contain one.
  const refreshToken = answer?.refresh_token ?? form.refresh_token;
  if (!answer?.access_token || !refreshToken || !answer.expires_in)
    throw new Error("The login service answered without a token");
  const credentials = {
    accessToken: answer.access_token,
    refreshToken,
    expiresAt: start + answer.expires_in,
    loggedInAt,
  };
  await tokenStore.set(KEY, JSON.stringify(credentials));
  return credentials;
}

export const exchangeCode = (code: string, verifier: string, redirectUri: string) =>
  fetchCredentials(Date.now(), {
    grant_type: "authorization_code",
    code,
    code_verifier: verifier,
    redirect_uri: redirectUri,
  });

async function renew(expired: Credentials): Promise<Credentials> {
  try {
    return await fetchCredentials(expired.loggedInAt, {
      grant_type: "refresh_token",
      refresh_token: expired.refreshToken,
    });
  } catch (error) {
    // Without an answer nothing is decided: the reader stays logged in while the network is away.
    if (error instanceof RefusedError && error.status < 500) throw error;
    // The caller gets a token that has expired, and since storage is unchanged the next call tries
    // again. Only a refusal with a status below 500 rejects.
    return expired;
  }
}

let renewal: Promise<Credentials> | undefined;

export async function getCredentials(): Promise<Credentials> {
  const stored = await getStoredCredentials();
  if (!stored) throw new Error("Nobody is logged in");
  // expiresAt counts seconds and Date.now() milliseconds.
  if (stored.expiresAt * 1000 > Date.now()) return stored;
  // Calls that arrive during a renewal share its promise instead of sending the refresh token
  // again. It is cleared on success and failure alike, so a failed renewal doesn't block later
  // ones.
  renewal ??= renew(stored).finally(() => {
    renewal = undefined;
  });
  return renewal;
}

export const clearCredentials = () => tokenStore.remove(KEY);
