import type { StartParameter } from "./types";

export const hasAddressBar = false;
export const readAddressBar = () => "/";

/** A device tells these things itself. */
export function startParameter(_name: StartParameter): string | undefined {
  return undefined;
}
