import type { StartParameter } from "./types";

export const hasAddressBar = false;
export const readAddressBar = () => "/";

/** Start parameters exist only in the browser; a device reports these values itself. */
export function startParameter(_name: StartParameter): string | undefined {
  return undefined;
}
