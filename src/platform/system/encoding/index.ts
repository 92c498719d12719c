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

/** Decodes standard Base64. Throws if the text, without its padding, has an impossible length. */
export function decodeBase64(text: string): string {
  if (text.replace(/=+$/, "").length % 4 === 1) {
    throw new Error("'atob' failed: The string to be decoded is not correctly encoded.");
  }
  return atob(text);
}

/**
 * Returns the SHA-256 digest of the text's UTF-8 bytes as 64 lowercase hex digits. Web Crypto is
 * not used because it is asynchronous and needs a secure context.
 */
export const sha256Hex = (text: string): string => bytesToHex(sha256(utf8ToBytes(text)));
