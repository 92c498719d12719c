import { AuthService } from "@/platform/storage/authModule";
import { remoteConfig } from "@/platform/vendors/remoteConfig";
import type { ApiRequest } from "../config/buildRequest";
import { ServiceSettings } from "../config/serviceSettings";
import { hideToken } from "../log/redact";
import type { ClientToken } from "../state/token";

export const ClientIdKey = "client_id_okta";
export const ClientSecretKey = "client_secret_okta";

export type ClientCredentials = { readonly clientId: string; readonly clientSecret: string };

/**
 * Reads the app's client id and secret from the device. Remote Config comes first, because there the
 * publisher can replace them.
 */
async function readCredentials(): Promise<ClientCredentials> {
  // Both places are read at once, because a first visit waits for this with an empty page.
  const read = async (key: string, readNative: () => Promise<string | undefined>) => {
    const native = readNative().catch(() => undefined);
    return (await remoteConfig.getString(key)) || (await native) || "";
  };
  const [clientId, clientSecret] = await Promise.all([
    read(ClientIdKey, AuthService.getClientId),
    read(ClientSecretKey, AuthService.getClientSecret),
  ]);
  return { clientId, clientSecret };
}

/** Fetches the app's client id and secret from Remote Config, and shares them with native code. */
export async function fetchClientCredentials(): Promise<ClientCredentials> {
  await remoteConfig.fetchAnew();
  const credentials = await readCredentials();
  await AuthService.setClientId(credentials.clientId);
  await AuthService.setClientSecret(credentials.clientSecret);
  return credentials;
}

/** Returns the app's client id and secret, and fetches them if the device has none. */
export async function getClientCredentials(): Promise<ClientCredentials> {
  const credentials = await readCredentials();
  const isWhole = credentials.clientId && credentials.clientSecret;
  return isWhole ? credentials : fetchClientCredentials();
}

/** Builds the client token request, whose URL is relative to the content API. */
export function buildClientTokenRequest(credentials: ClientCredentials): ApiRequest {
  const form = new URLSearchParams({
    client_id: credentials.clientId,
    client_secret: credentials.clientSecret,
    grant_type: "client_credentials",
    audience: ServiceSettings.tokenAudience,
  });
  return {
    method: "POST",
    url: "oktaproxy/oauth/token",
    data: form.toString(),
    headers: { "Content-Type": "application/x-www-form-urlencoded" },
  };
}

/** Reads the client token from a token response. Throws if the response has none. */
export function readClientToken(data: unknown): ClientToken {
  const { access_token, expires_in } = (data ?? {}) as Record<string, unknown>;
  if (typeof access_token !== "string" || !access_token || typeof expires_in !== "number") {
    throw new Error("The answer holds no client token");
  }
  hideToken({ accessToken: access_token });
  return { type: "client", accessToken: access_token, expires: Date.now() + expires_in * 1000 };
}
