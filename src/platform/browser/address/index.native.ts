import type { StartParameter } from "./types";

export const hasAddressBar = false;
export const readAddressBar = () => "/";

/**
 * Only the browser can override the OS, device type, font scale or colour scheme through its URL.
 */
export function startParameter(_name: StartParameter): string | undefined {
  return undefined;
}
