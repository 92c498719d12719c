import { textsIn } from "../databaseDriver/browserStorage";
import type { TextStore } from "../keyValueStore/types";

const storage = textsIn("secrets");
const read = (key: string) => storage.get(key).catch(() => undefined);

/** What a full or refused storage did not take. It lasts for this run, so that the app works. */
const unsaved = new Map<string, string>();

/** Secrets by key, in the place that the platform has for them. */
export const tokenStore: TextStore = {
  get: async (key) => unsaved.get(key) ?? read(key),

  async set(key, text) {
    try {
      await storage.set(key, text);
      unsaved.delete(key);
    } catch {
      unsaved.set(key, text);
    }
  },

  async remove(key) {
    unsaved.delete(key);
    if ((await read(key)) !== undefined) await storage.remove(key);
  },
};
