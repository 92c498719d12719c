/** A cookie for pages shown inside the app. */
export type Cookie = {
  readonly name: string;
  readonly value: string;
  readonly domain?: string;
  readonly path: string;
  readonly version?: string;
  /** The cookie's expiry date in ISO 8601. */
  readonly expires?: string;
};

/** The interface for managing the cookies that the app passes to embedded web pages. */
export type Cookies = {
  /** Resolves to whether the page at the URL will receive the cookie. */
  set(cookie: Cookie, address: string): Promise<boolean>;
  /** Lists the cookies that the page at the URL receives. */
  list(address: string): Promise<readonly Pick<Cookie, "name" | "value">[]>;
  /** Removes the named cookie for this URL only; cookies of other sites stay. */
  remove(name: string, address: string): Promise<void>;
};

export function belongsTo(host: string, domain: string): boolean {
  return host === domain || host.endsWith(`.${domain}`);
}
