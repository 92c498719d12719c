import { createHmac, timingSafeEqual } from "node:crypto";

/** A fixed key, so that tokens outlive a restart of the local services. It guards nothing real. */
const KEY = "local services";

type TokenKind = "client" | "reader" | "refresh" | "code";

export interface Token {
  kind: TokenKind;
  issued: number;
  expires: number;
  readerId?: number;
  /** What a login code is bound to. */
  clientId?: string;
  redirectUri?: string;
  challenge?: string;
}

let lastIssued = 0;

export function issueToken(token: Omit<Token, "issued" | "expires">, lifetime: number): string {
  // Never the same millisecond twice: a renewed token must differ from the one before.
  lastIssued = Math.max(Date.now(), lastIssued + 1);
  const content: Token = { ...token, issued: lastIssued, expires: Date.now() + lifetime * 1000 };
  const text = Buffer.from(JSON.stringify(content)).toString("base64url");
  return `${text}.${sign(text)}`;
}

/** The content of a token of ours that has not expired, else nothing. */
export function readToken(value: string): Token | undefined {
  const [text, signature = ""] = value.split(".");
  const expected = Buffer.from(sign(text));
  const given = Buffer.from(signature);
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
  const token: Token = JSON.parse(Buffer.from(text, "base64url").toString());
  return token.expires > Date.now() ? token : undefined;
}

const sign = (text: string) => createHmac("sha256", KEY).update(text).digest("base64url");
