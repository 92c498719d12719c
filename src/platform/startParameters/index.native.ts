import type { StartParameter } from "./types";

/** A device tells these things itself. */
export function startParameter(_name: StartParameter): string | undefined {
  return undefined;
}
