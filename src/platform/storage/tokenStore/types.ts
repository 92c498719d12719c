import { buildValue } from "../../system/buildConfig";

/** The names of all secrets. iOS cannot list what it stores, so they are deleted by these names. */
export const SECRETS = [
  "clientId",
  "clientSecret",
  "clientToken",
  "credentials",
  "hasSubscription",
  "login",
  "loginPrompt",
  "remoteConfig",
  "userId",
  "userToken",
] as const;

export type Secret = (typeof SECRETS)[number];

/**
 * A store for secrets such as login tokens. Reading rejects when the storage fails, but a new secret
 * is then kept in memory.
 */
export type TokenStore = {
  get(secret: Secret): Promise<string | undefined>;
  set(secret: Secret, text: string): Promise<void>;
  remove(secret: Secret): Promise<void>;
};

/**
 * Returns a secret's storage key. That of a shared token ends in a build-specific suffix, so that two
 * builds of the app on one device do not overwrite each other's tokens.
 */
export const keyOf = (secret: Secret): string =>
  secret.endsWith("Token") ? secret + buildValue("SHARED_STORAGE_ENVIRONEMT_KEY") : secret;
