import type { ClientToken, UserToken } from "../state/token";

const isText = (value: unknown): boolean => typeof value === "string" && value !== "";
const isTime = (value: unknown): boolean => typeof value === "number" && value >= 0;

export function isValidUserToken(token: UserToken | undefined): boolean {
  return (
    token?.type === "user" &&
    isText(token.accessToken) &&
    isText(token.refreshToken) &&
    isTime(token.expires)
  );
}

export function isValidClientToken(token: ClientToken | undefined): boolean {
  return token?.type === "client" && isText(token.accessToken) && isTime(token.expires);
}

/** Returns whether the token's expiry time has passed, and false if there is no token. */
export function isTokenExpired(token: UserToken | ClientToken | undefined): boolean {
  return token !== undefined && token.expires < Date.now();
}
