import { textsIn } from "../databaseDriver/browserStorage";
import type { TextStore } from "../keyValueStore/types";

const storage = textsIn("secrets");

/**
 * What a full or refused storage did not take, removals too. It holds for this run, so that the app
 * works.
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

/** Secrets by key, in the place that the platform has for them. */
export const tokenStore: TextStore = {
  get: async (key) => (unsaved.has(key) ? unsaved.get(key) : storage.get(key)),
  set: (key, text) => save(key, text, storage.set(key, text)),
  remove: (key) => save(key, undefined, storage.remove(key)),
};
