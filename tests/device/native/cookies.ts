import { URL } from "node:url";
import type { Cookie } from "@preeternal/react-native-cookie-manager";
import { isIos } from "../host";
import { answer, phone } from "./process";

const storeOf = (useWebKit: boolean) => (isIos && !useWebKit ? "foundation" : "webView");

const isFor = (hostname: string, domain: string) =>
  `.${hostname}`.endsWith(domain.startsWith(".") ? domain : `.${domain}`);

/** Returns the cookies that a store has for an address. */
export function findCookies(address: string, useWebKit: boolean): Cookie[] {
  const { hostname, protocol } = new URL(address);
  return phone.cookies[storeOf(useWebKit)].filter(
    ({ domain = "", secure }) => isFor(hostname, domain) && (!secure || protocol === "https:"),
  );
}

/** The native module of @preeternal/react-native-cookie-manager. */
export const cookieManager = {
  setCookie: (address: string, given: Cookie, useWebKit: boolean) =>
    answer(() => {
      const { hostname } = new URL(address);
      const cookie = { ...given, domain: given.domain ?? hostname };
      if (!isFor(hostname, cookie.domain)) throw new Error("The URL and the domain mismatch");
      const store = storeOf(useWebKit);
      // A new cookie replaces a stored cookie only if their name, domain and path are the same.
      const others = phone.cookies[store].filter((held) =>
        (["name", "domain", "path"] as const).some((key) => held[key] !== cookie[key]),
      );
      const hasExpired = cookie.expires && Date.parse(cookie.expires) < Date.now();
      phone.cookies[store] = hasExpired ? others : [...others, cookie];
      return true;
    }),
  getAsArray: (address: string, useWebKit: boolean) =>
    answer(() => findCookies(address, useWebKit)),
};
