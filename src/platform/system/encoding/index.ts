import { sha256 } from "@noble/hashes/sha2.js";
import { bytesToHex, utf8ToBytes } from "@noble/hashes/utils.js";

/** Encodes a text as standard Base64. Throws if a character's code is above 255. */
export function encodeBase64(text: string): string {
  if ([...text].some((character) => character.charCodeAt(0) > 255)) {
    throw new Error(
      "'btoa' failed: The string to be encoded contains characters outside of the Latin1 range.",
    );
  }
  return btoa(text);
}

/**
 * Returns the SHA-256 digest of the text's UTF-8 bytes as 64 lowercase hex digits. Web Crypto is
 * not used because it is asynchronous and needs a secure context.
 */
export const sha256Hex = (text: string): string => bytesToHex(sha256(utf8ToBytes(text)));
