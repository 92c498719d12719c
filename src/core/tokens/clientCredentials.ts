import { AuthService } from "@/platform/storage/authModule";
import { remoteConfig } from "@/platform/vendors/remoteConfig";
import type { ApiRequest } from "../config/buildRequest";
import { ServiceSettings } from "../config/serviceSettings";
import { hideToken } from "../log/redact";
import type { ClientToken } from "../state/token";

export const ClientIdKey = "client_id_okta";
export const ClientSecretKey = "client_secret_okta";

type ClientCredentials = { readonly clientId: string; readonly clientSecret: string };

/** Returns the app's client id and secret, and fetches them if the native storage has none. */
export async function getClientCredentials(): Promise<ClientCredentials> {
  const [clientId, clientSecret] = await Promise.all([
    AuthService.getClientId().catch(() => undefined),
    AuthService.getClientSecret().catch(() => undefined),
  ]);
  if (clientId && clientSecret) return { clientId, clientSecret };

  await remoteConfig.reset();
  await remoteConfig.fetchAndActivate();
  const fetched = {
    clientId: await remoteConfig.getString(ClientIdKey),
    clientSecret: await remoteConfig.getString(ClientSecretKey),
  };
  await AuthService.setClientId(fetched.clientId);
  await AuthService.setClientSecret(fetched.clientSecret);
  return fetched;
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
