/** A cookie for pages shown inside the app. */
export type Cookie = {
  readonly name: string;
  readonly value: string;
  readonly domain?: string;
  readonly path: string;
  readonly version?: string;
  /** ISO 8601. */
  readonly expires?: string;
};

/** The cookies that pages shown inside the app get from the app itself. */
export type Cookies = {
  /** Answers whether the page at the address will get the cookie. */
  set(cookie: Cookie, address: string): Promise<boolean>;
  /** What the page at the address gets, with all that is known of each cookie. */
  list(address: string): Promise<readonly Pick<Cookie, "name" | "value">[]>;
  /** Removes this one cookie; those of the same name for other sites stay, as do all others. */
  remove(name: string, address: string): Promise<void>;
};

export function belongsTo(host: string, domain: string): boolean {
  return host === domain || host.endsWith(`.${domain}`);
}
