import { textsIn } from "../databaseDriver/browserStorage";
import type { TextStore } from "../keyValueStore/types";

const storage = textsIn("secrets");

/**
 * When the storage fails to save or remove a token, the change is kept in memory until the app
 * closes.
 */
const unsaved = new Map<string, string | undefined>();

async function save(key: string, text: string | undefined, saving: Promise<void>): Promise<void> {
  try {
    await saving;
    unsaved.delete(key);
  } catch {
    unsaved.set(key, text);
  }
}

/** A key-value store for secrets such as login tokens. */
export const tokenStore: TextStore = {
  get: async (key) => (unsaved.has(key) ? unsaved.get(key) : storage.get(key)),
  set: (key, text) => save(key, text, storage.set(key, text)),
  remove: (key) => save(key, undefined, storage.remove(key)),
};
