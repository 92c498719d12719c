import { sharedKey } from "@/platform/storage/authModule";
import { tokenStore } from "@/platform/storage/tokenStore";
import { hideToken } from "../log/redact";
import { isRecord } from "../store/isRecord";

/** A token as the native shared storage holds it. The caller adds the token type. */
type SharedToken = {
  readonly accessToken: string;
  readonly refreshToken?: string;
  readonly expires: number;
};

/** Rejects when the storage can't be read, which is not the same as holding no token. */
async function read(name: "clientToken" | "userToken"): Promise<SharedToken | null> {
  const text = await tokenStore.get(sharedKey(name));
  try {
    const token = JSON.parse(text || "null");
    if (!isRecord(token)) return null;
    hideToken(token as SharedToken);
    return token as SharedToken;
  } catch (error) {
    console.warn(`The shared ${name} cannot be read:`, error);
    return null;
  }
}

/** The tokens that the app shares with its home screen widget and other native extensions. */
export const SharedStorageService = {
  // A read error is ignored, because a new client token can be fetched at any time.
  getClientTokenFromSharedStorage: () => read("clientToken").catch(() => null),
  removeClientTokenInSharedStorage: () => tokenStore.remove(sharedKey("clientToken")),
  getUserTokenFromSharedStorage: () => read("userToken"),
  removeUserTokenInSharedStorage: () => tokenStore.remove(sharedKey("userToken")),
};
