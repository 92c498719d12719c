import { buildValue } from "../../system/buildConfig";
import { belongsTo, type Cookie, type Cookies } from "./types";

/**
 * Returns the cookie domain if both the app and the URL belong to it. A browser lets a page set no
 * cookies for other sites.
 */
function sharedDomain(domain: string, address: string): string | undefined {
  const { hostname } = window.location;
  const isShared = belongsTo(hostname, domain) && belongsTo(new URL(address).hostname, domain);
  return isShared ? domain : undefined;
}

function write({ name, value, path, expires }: Cookie, domain: string): void {
  const parts = [`${name}=${value}`, `path=${path}`, "samesite=lax"];
  if (expires) parts.push(`expires=${new Date(expires).toUTCString()}`);
  // The `domain` attribute is omitted for the app's own host, because setting it would share the
  // cookie with that host's subdomains.
  if (domain !== window.location.hostname) parts.push(`domain=${domain}`);
  if (window.location.protocol === "https:") parts.push("secure");
  // biome-ignore lint/suspicious/noDocumentCookie: the Cookie Store API is missing in some browsers.
  document.cookie = parts.join("; ");
}

export const cookies: Cookies = {
  async set(cookie, address) {
    const domain = sharedDomain(cookie.domain ?? new URL(address).hostname, address);
    if (domain) write(cookie, domain);
    return domain !== undefined;
  },

  async list(address) {
    if (!sharedDomain(buildValue("DOMAIN"), address)) return [];
    return document.cookie.split("; ").flatMap((pair) => {
      const [name, ...value] = pair.split("=");
      return name ? [{ name, value: value.join("=") }] : [];
    });
  },

  async remove(name, address) {
    const domain = sharedDomain(buildValue("DOMAIN"), address);
    if (domain) write({ name, value: "", path: "/", expires: new Date(0).toISOString() }, domain);
  },
};
