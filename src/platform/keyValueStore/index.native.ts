/*
 * Keeps texts in a SQLite database through Expo's key-value store, turning its null for a missing
 * key into undefined.
 */
import { SQLiteStorage } from "expo-sqlite/kv-store";
import type { KeyValueStore } from "./types";

const storage = new SQLiteStorage("texts.db");

export const keyValueStore: KeyValueStore = {
  get: async (key) => (await storage.getItemAsync(key)) ?? undefined,
  set: (key, text) => storage.setItemAsync(key, text),
  remove: async (key) => {
    await storage.removeItemAsync(key);
  },
};
