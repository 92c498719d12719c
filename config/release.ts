import { readFileSync } from "node:fs";
import type { Settings } from "../src/platform/system/buildConfig/types";
import { settingsFor } from "./settings";

/** Flattens the settings into a map with keys such as "build.BASE_URL". */
const flatten = (settings: object) =>
  new Map<string, unknown>(
    Object.entries(settings).flatMap(([section, values]) =>
      Object.entries(values ?? {}).map(([key, value]) => [`${section}.${key}`, value] as const),
    ),
  );

/**
 * Reads the settings file of a release. It must have exactly the keys of the local settings,
 * because a missing or misspelled key would otherwise be noticed only in production.
 */
export function readRelease(file: string): Settings {
  const settings: Settings = JSON.parse(readFileSync(file, "utf8"));
  const given = flatten(settings);
  const known = flatten(settingsFor("vanta", "http://localhost"));
  const faults = [...new Set([...known.keys(), ...given.keys()])].flatMap((key) => {
    if (!known.has(key)) return `${key} is unknown`;
    if (!given.has(key)) return `${key} is missing`;
    return typeof given.get(key) === "string" ? [] : `${key} is not a string`;
  });
  if (faults.length > 0) throw new Error(`The settings in ${file} are wrong: ${faults.join(", ")}`);
  return settings;
}
