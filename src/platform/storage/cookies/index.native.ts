import { belongsTo, type Cookie, type Cookies } from "./types";

type Held = Pick<Cookie, "name" | "value"> & { domain: string; isSecure: boolean };

/** The web view hands these to a page with its first request; nothing is left behind on disk. */
let jar: readonly Held[] = [];

/** "" for what is no address: it belongs to no site. */
function hostOf(address: string): string {
  try {
    return new URL(address).hostname;
  } catch {
    return "";
  }
}

const isSecure = (address: string) => /^https:/i.test(address);

export const cookies: Cookies = {
  async set({ name, value, domain: given }, address) {
    const host = hostOf(address);
    const domain = given ?? host;
    if (!host || !belongsTo(host, domain)) return false;
    const others = jar.filter((held) => held.name !== name || held.domain !== domain);
    jar = [...others, { name, value, domain, isSecure: isSecure(address) }];
    return true;
  },

  list: async (address) => cookiesFor(address),

  async remove(name, address) {
    jar = jar.filter((held) => held.name !== name || !belongsTo(hostOf(address), held.domain));
  },
};

/** A cookie of a secure page goes to secure pages only. */
const cookiesFor = (address: string) =>
  jar.filter(
    (held) => belongsTo(hostOf(address), held.domain) && (isSecure(address) || !held.isSecure),
  );

/** What a request for the address carries. */
export function cookieHeaders(address: string): { Cookie?: string } {
  const sent = cookiesFor(address);
  return sent.length > 0
    ? { Cookie: sent.map(({ name, value }) => `${name}=${value}`).join("; ") }
    : {};
}
