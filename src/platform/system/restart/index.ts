import type { Restart } from "./types";

/** Does nothing in the browser, which notices a new time zone by itself. */
export const restart: Restart = {
  kept: undefined,
  findReason: () => undefined,
  onChange() {},
  begin() {},
};
