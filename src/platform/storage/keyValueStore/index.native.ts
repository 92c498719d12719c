import { SQLiteStorage } from "expo-sqlite/kv-store";
import type { KeyValueStore } from "./types";

const storage = new SQLiteStorage("texts.db");

export const keyValueStore: KeyValueStore = {
  get: async (key) => (await storage.getItemAsync(key)) ?? undefined,
  set: (key, text) => storage.setItemAsync(key, text),
  update: (key, change) => storage.setItemAsync(key, (text) => change(text ?? undefined)),
  remove: async (key) => {
    await storage.removeItemAsync(key);
  },
};
