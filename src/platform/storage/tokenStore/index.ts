import { textsIn } from "../databaseDriver/browserStorage";
import { keyOf, type Secret, type TokenStore } from "./types";

const storage = textsIn("secrets");

/**
 * When the storage fails to save or remove a token, the change is kept in memory until the app
 * closes.
 */
const unsaved = new Map<Secret, string | undefined>();

async function save(secret: Secret, text: string | undefined, saving: Promise<void>) {
  try {
    await saving;
    unsaved.delete(secret);
  } catch {
    unsaved.set(secret, text);
  }
}

export const tokenStore: TokenStore = {
  get: async (secret) => (unsaved.has(secret) ? unsaved.get(secret) : storage.get(keyOf(secret))),
  set: (secret, text) => save(secret, text, storage.set(keyOf(secret), text)),
  remove: (secret) => save(secret, undefined, storage.remove(keyOf(secret))),
};
