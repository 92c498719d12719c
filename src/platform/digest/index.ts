import { sha256 } from "@noble/hashes/sha2.js";
import { bytesToHex, utf8ToBytes } from "@noble/hashes/utils.js";

/**
 * The SHA-256 digest of the text's UTF-8 bytes as 64 lowercase hexadecimal digits, at once: the
 * browser's own digest answers later, and only on secure pages.
 */
export const sha256Hex = (text: string): string => bytesToHex(sha256(utf8ToBytes(text)));
