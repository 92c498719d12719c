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
 * What the value of a setting must be. The first entry whose `keys` match the setting's name decides;
 * settings without an entry may hold any text.
 */
const DEMANDS = [
  {
    keys: /^(BASE_URL|WEBSITE|BASE_WEBSITE_URL|ARTICLE_WEBSITE)$/,
    value: /^https?:\/\/\w\S*\/$/,
    demand: 'a URL that ends in "/"',
  },
  { keys: /^(youTubePlayerUrl|updatesUrl)$/, value: /^$|^https?:\/\/\w/, demand: "a URL or empty" },
  {
    keys: /Url$|^(SNOWPLOW_URL|TWIPE_BASE_URL)$/,
    value: /^https?:\/\/\w(\S*[^/\s])?$/,
    demand: 'a URL without "/" at the end',
  },
  {
    keys: /_STORE_URL$/,
    value: /^(https?|itms-appss?|market):\/\/\w/,
    demand: "an address in a store",
  },
  {
    keys: /_URL$|^PRIVACY_DELETE_PERSONAL_INFO$/,
    value: /^https?:\/\/\w/,
    demand: "a URL",
  },
  { keys: /DOMAIN$/, value: /^\w[\w.-]*(:\d+)?$/, demand: "a host name" },
  {
    keys: /^articleHosts$/,
    value: /^[\w.,-]*$/,
    demand: "host names separated by commas",
  },
  { keys: /^THEME$/, value: /^(vanta|lumeo)$/, demand: '"vanta" or "lumeo"' },
  {
    keys: /^ENVIRONMENT$/,
    value: /^(production|staging|beta_prod|beta_staging)$/,
    demand: '"production", "staging", "beta_prod" or "beta_staging"',
  },
  { keys: /^API_VERSION$/, value: /^[1-9]\d*$/, demand: "a whole number" },
  { keys: /^REQUEST_TIMEOUT$/, value: /^[1-9]\d{3,}$/, demand: "at least 1000 milliseconds" },
];

function findFault(key: string, value: unknown): string | undefined {
  if (typeof value !== "string") return `${key} must be a string`;
  const name = key.replace(/^.*\./, "");
  const rule = DEMANDS.find(({ keys }) => keys.test(name));
  return rule && !rule.value.test(value) ? `${key} must be ${rule.demand}` : undefined;
}

function readJson(file: string) {
  const text = readFileSync(file, "utf8");
  try {
    return JSON.parse(text);
  } catch (error) {
    throw new Error(`The settings in ${file} are no valid JSON: ${error}`);
  }
}

/**
 * Reads the settings file of a release. It must have exactly the keys of the local settings, and
 * values that the app can use, because a mistake would otherwise be noticed only in production.
 */
export function readRelease(file: string): Settings {
  const settings: Settings = readJson(file);
  const given = flatten(settings);
  const known = flatten(settingsFor("vanta", "http://localhost"));
  const faults = [...new Set([...known.keys(), ...given.keys()])].flatMap((key) => {
    if (!known.has(key)) return `${key} is unknown`;
    if (!given.has(key)) return `${key} is missing`;
    return findFault(key, given.get(key)) ?? [];
  });
  // The content service knows the brand by the same name, and has no news under any other.
  if (given.get("build.AGENCY") !== given.get("build.THEME"))
    faults.push("build.AGENCY must equal build.THEME");
  if (faults.length > 0) throw new Error(`The settings in ${file} are wrong: ${faults.join(", ")}`);
  return settings;
}
