import { createHmac, timingSafeEqual } from "node:crypto";

/**
 * The key that signs login tokens is fixed, so that tokens survive a restart of the local services.
 * The key protects only sample data.
 */
const KEY = "local services";

type TokenKind = "client" | "reader" | "refresh" | "code";

export interface Token {
  kind: TokenKind;
  issued: number;
  expires: number;
  readerId?: number;
  /**
   * An OAuth authorisation code is valid only for this client id, redirect URI and PKCE challenge.
   */
  clientId?: string;
  redirectUri?: string;
  challenge?: string;
}

let lastIssued = 0;

export function issueToken(token: Omit<Token, "issued" | "expires">, lifetime: number): string {
  // No two tokens get the same timestamp, so that a renewed token always differs from the old one.
  lastIssued = Math.max(Date.now(), lastIssued + 1);
  const content: Token = { ...token, issued: lastIssued, expires: Date.now() + lifetime * 1000 };
  const text = Buffer.from(JSON.stringify(content)).toString("base64url");
  return `${text}.${sign(text)}`;
}

/** Returns a token's payload, or undefined when its signature is wrong or it has expired. */
export function readToken(value: string): Token | undefined {
  const [text, signature = ""] = value.split(".");
  const expected = Buffer.from(sign(text));
  const given = Buffer.from(signature);
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
  const token: Token = JSON.parse(Buffer.from(text, "base64url").toString());
  return token.expires > Date.now() ? token : undefined;
}

const sign = (text: string) => createHmac("sha256", KEY).update(text).digest("base64url");
