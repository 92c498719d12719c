import { SQLiteStorage } from "expo-sqlite/kv-store";
import type { KeyValueStore } from "./types";

/** A reset of the app's documents spares files of this name. */
export const KEY_VALUE_STORE_NAME = "texts.db";

const storage = new SQLiteStorage(KEY_VALUE_STORE_NAME);

export const keyValueStore: KeyValueStore = {
  get: async (key) => (await storage.getItemAsync(key)) ?? undefined,
  set: (key, text) => storage.setItemAsync(key, text),
  remove: async (key) => {
    await storage.removeItemAsync(key);
  },
};
