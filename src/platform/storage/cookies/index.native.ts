import CookieManager from "@preeternal/react-native-cookie-manager";
import { buildValue } from "../../system/buildConfig";
import { belongsTo, type Cookie, type Cookies } from "./types";

/** On iOS web views have a cookie store of their own; Android has only one and ignores this. */
const WEB_VIEW_STORE = { iosCookieStore: "webKit" } as const;

/** WebKit sends a cookie to subdomains only when its domain has a leading dot; localhost takes none. */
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
  // These are session cookies, set again whenever a page opens. WebKit loads persistent ones only
  // with its first web view, so a logout right after the start would leave the login on disk.
  set: (cookie, address) => write({ ...cookie, expires: undefined }, address),

  list: (address) => CookieManager.getAsArray(address, WEB_VIEW_STORE),

  // The cookie is overwritten with an expired one, as `clearByName` fails on older Android web views.
  async remove(name, address) {
    const expires = new Date(0).toISOString();
    await write({ name, value: "", path: "/", domain: buildValue("DOMAIN"), expires }, address);
  },
};
