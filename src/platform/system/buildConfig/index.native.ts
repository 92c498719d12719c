import Constants from "expo-constants";
import type { BuildKey, ServiceKey, Settings } from "./types";

// app.config.ts puts the settings of the brand into the build.
const settings = (Constants.expoConfig?.extra as Settings | undefined) ?? {
  build: {},
  services: {},
};

export function buildValue(key: BuildKey): string {
  return settings.build[key] ?? "";
}

export function serviceValue(key: ServiceKey): string {
  return settings.services[key] ?? "";
}
