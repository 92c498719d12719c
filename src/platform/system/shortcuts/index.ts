import type { AppShortcuts } from "./types";

/** A web page has no app icon and therefore no shortcuts. */
export const appShortcuts: AppShortcuts = {
  offer() {},
  onUse: () => () => {},
};
