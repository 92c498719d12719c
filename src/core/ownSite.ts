import { BuildConfig } from "./config/buildConfig";

/** Returns the host name of an HTTP(S) URL, without user name or port. */
export function readHost(address: string): string | undefined {
  if (!/^https?:\/\//i.test(address)) return undefined;
  try {
    return new URL(address).hostname.toLowerCase();
  } catch {
    return undefined;
  }
}

/** The ending of the brand's host names, with its dot. */
export const includeDomain = `.${BuildConfig.DOMAIN}`;

/** Whether the host is the brand's domain or one of its subdomains. */
export const isOwnHost = (host: string): boolean =>
  includeDomain !== "." && `.${host}`.endsWith(includeDomain);
