import type { AppShortcuts } from "./types";

/** A web page has no icon with a menu. */
export const appShortcuts: AppShortcuts = {
  offer() {},
  onUse: () => () => {},
};
