import CookieManager from "@preeternal/react-native-cookie-manager";
import { buildValue } from "../../system/buildConfig";
import { belongsTo, type Cookie, type Cookies } from "./types";

/**
 * Selects the cookie store that iOS web views use. Android has one store and ignores the option.
 */
const WEB_VIEW_STORE = { iosCookieStore: "webKit" } as const;

/**
 * Adds the leading dot that WebKit needs to send a cookie to subdomains. "localhost" gets no dot.
 */
const withSubdomains = (domain: string) => (domain.includes(".") ? `.${domain}` : domain);

async function write({ name, value, path, domain, expires }: Cookie, address: string) {
  const { hostname, protocol } = new URL(address);
  if (domain && !belongsTo(hostname, domain)) return false;
  const cookie = {
    name,
    value,
    path,
    secure: protocol === "https:",
    ...(domain && { domain: withSubdomains(domain) }),
    ...(expires && { expires }),
  };
  return CookieManager.set(address, cookie, WEB_VIEW_STORE);
}

export const cookies: Cookies = {
  // Cookies are set without an expiry date, so that they are never written to disk. WebKit loads
  // cookies from disk only once a web view has opened, so a logout before that could not delete
  // them.
  set: (cookie, address) => write({ ...cookie, expires: undefined }, address),

  list: (address) => CookieManager.getAsArray(address, WEB_VIEW_STORE),

  // The cookie is overwritten with an expired one, as `clearByName` fails on older Android web views.
  async remove(name, address) {
    const expires = new Date(0).toISOString();
    await write({ name, value: "", path: "/", domain: buildValue("DOMAIN"), expires }, address);
  },
};
