import type { BuildKey, ServiceKey, Settings } from "./types";

declare global {
  // Set by /settings.js, which the page loads before the app. The app can't start without it.
  var __settings: Settings;
}

const settings = globalThis.__settings;

/** Returns the build setting for the key, or "" if it is not set. */
export function buildValue(key: BuildKey): string {
  return settings.build[key] ?? "";
}

/** The fixed addresses and identifiers of outside services. */
export function serviceValue(key: ServiceKey): string {
  return settings.services[key] ?? "";
}
