import { deleteItemAsync, getItemAsync, setItemAsync } from "expo-secure-store";
import type { KeyValueStore } from "../keyValueStore/types";

export const tokenStore: KeyValueStore = {
  get: async (key) => (await getItemAsync(key)) ?? undefined,
  set: (key, text) => setItemAsync(key, text),
  remove: (key) => deleteItemAsync(key),
};
