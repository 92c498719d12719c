import { deleteItemAsync, getItemAsync, setItemAsync } from "expo-secure-store";
import type { TextStore } from "../keyValueStore/types";

export const tokenStore: TextStore = {
  get: async (key) => (await getItemAsync(key)) ?? undefined,
  set: (key, text) => setItemAsync(key, text),
  remove: (key) => deleteItemAsync(key),
};
