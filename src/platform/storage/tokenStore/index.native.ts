import { deleteItemAsync, getItemAsync, setItemAsync } from "expo-secure-store";
import { isNewInstallation } from "../isNewInstallation";
import { keyOf, SECRETS, type TokenStore } from "./types";

/** The secrets of iOS outlive the app, so a new installation first deletes those of the former one. */
const cleaned = Promise.all(
  isNewInstallation ? SECRETS.map((secret) => deleteItemAsync(keyOf(secret))) : [],
).catch(() => undefined);

export const tokenStore: TokenStore = {
  async get(secret) {
    await cleaned;
    return (await getItemAsync(keyOf(secret))) ?? undefined;
  },
  async set(secret, text) {
    await cleaned;
    await setItemAsync(keyOf(secret), text);
  },
  remove: (secret) => deleteItemAsync(keyOf(secret)),
};
