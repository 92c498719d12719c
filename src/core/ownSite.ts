import { BuildConfig } from "./config/buildConfig";

/** Web addresses have a host; user name and port are no part of it. */
export function readHost(address: string): string | undefined {
  if (!/^https?:\/\//i.test(address)) return undefined;
  try {
    return new URL(address).hostname.toLowerCase();
  } catch {
    return undefined;
  }
}

/** Whether the host is the brand's website or lies below it. */
export function isOwnHost(host: string): boolean {
  const { DOMAIN } = BuildConfig;
  return DOMAIN !== "" && `.${host}`.endsWith(`.${DOMAIN}`);
}
