/*
 * Holds cookies in memory in a jar that each change replaces with a new array. Setting compares
 * the cookie's domain with the address; reading and removing touch only cookies whose domain the
 * address belongs to.
 */
import { belongsTo, type Cookie, type Cookies } from "./types";

/** The web view hands these to a page with its first request; nothing is left behind on disk. */
let jar: Required<Pick<Cookie, "name" | "value" | "domain">>[] = [];

const hostOf = (address: string) => new URL(address).hostname;
const isFor = (address: string) => (cookie: { domain: string }) =>
  belongsTo(hostOf(address), cookie.domain);

export const cookies: Cookies = {
  async set({ name, value, domain: given }, address) {
    const domain = given ?? hostOf(address);
    if (!belongsTo(hostOf(address), domain)) return false;
    // Name and domain together identify a cookie, so one name can be held for two domains.
    const others = jar.filter((held) => held.name !== name || held.domain !== domain);
    jar = [...others, { name, value, domain }];
    return true;
  },

  // When two matching cookies share a name, the one set later wins.
  get: async (address) =>
    Object.fromEntries(jar.filter(isFor(address)).map(({ name, value }) => [name, value])),

  async remove(name, address) {
    const isHere = isFor(address);
    jar = jar.filter((cookie) => cookie.name !== name || !isHere(cookie));
  },
};
