import { sharedKey } from "@/platform/authModule";
import { tokenStore } from "@/platform/tokenStore";
import { hideToken } from "../log/redact";
import { isRecord } from "../store/isRecord";

/** A token as the platform's own side keeps it; who takes it over gives it its type. */
export type SharedToken = {
  readonly accessToken: string;
  readonly refreshToken?: string;
  readonly expires: number;
};

async function read(name: "clientToken" | "userToken"): Promise<SharedToken | null> {
  try {
    const token = JSON.parse((await tokenStore.get(sharedKey(name))) || "null");
    if (!isRecord(token)) return null;
    hideToken(token as SharedToken);
    return token as SharedToken;
  } catch (error) {
    console.warn(`The shared ${name} cannot be read:`, error);
    return null;
  }
}

/** The tokens that the app shares with the widget and other parts outside it. */
export const SharedStorageService = {
  getClientTokenFromSharedStorage: () => read("clientToken"),
  removeClientTokenInSharedStorage: () => tokenStore.remove(sharedKey("clientToken")),
  getUserTokenFromSharedStorage: () => read("userToken"),
  removeUserTokenInSharedStorage: () => tokenStore.remove(sharedKey("userToken")),
};
