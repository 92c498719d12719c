import { isLumeo } from "@/core/config/buildConfig";
import { keyValueStore } from "@/platform/storage/keyValueStore";
import { getLanguagePack } from "./languagePack";
import type { ListKey, TextKey, TextList } from "./textTable";

export const Language = { DUTCH: "nl", FRENCH: "fr", ENGLISH: "en" } as const;
export type Language = (typeof Language)[keyof typeof Language];

/** The language keys that the content API uses for localised texts. */
export const LanguageKey = {
  NL_BE: "nl-BE",
  FR_BE: "fr-BE",
  EN_UK: "en-UK",
  DEFAULT: "_default",
} as const;
export type LanguageKey = (typeof LanguageKey)[keyof typeof LanguageKey];

export const getLanguage = () => (isLumeo() ? Language.FRENCH : Language.DUTCH);

export const getLanguageKey = () => (isLumeo() ? LanguageKey.FR_BE : LanguageKey.NL_BE);

export function getLanguageFromKey(key: string): Language | undefined {
  switch (key) {
    case LanguageKey.NL_BE:
      return Language.DUTCH;
    case LanguageKey.FR_BE:
      return Language.FRENCH;
    case LanguageKey.EN_UK:
      return Language.ENGLISH;
    case LanguageKey.DEFAULT:
      return getLanguage();
    default:
      return undefined;
  }
}

type Node = { readonly [key: string]: unknown };
type Values = Readonly<Record<string, string | number | boolean | undefined>>;

const STORE_KEY = "CORVANE_SERVER_TRANSLATIONS_";
const LOAD_INTERVAL = 3_600_000;

/** The texts from the server, which override the built-in texts key by key. */
let overlay: Node | undefined;
let lastLoadAttempt = 0;

const isNode = (value: unknown): value is Node => typeof value === "object" && value !== null;

function valueAt(table: unknown, key: string): unknown {
  return key
    .split(".")
    .reduce<unknown>(
      (node, segment) => (isNode(node) && Object.hasOwn(node, segment) ? node[segment] : undefined),
      table,
    );
}

function fill(text: string, values: Values | undefined): string {
  if (!values) return text;
  return text.replace(/%\{(\w+)\}/g, (placeholder, name: string) =>
    Object.hasOwn(values, name) && values[name] ? String(values[name]) : placeholder,
  );
}

const isList = (node: Node) => Object.keys(node).some((name) => name.startsWith("_"));

const holdsTexts = (value: unknown): boolean =>
  isNode(value) ? Object.values(value).every(holdsTexts) : typeof value === "string" || !value;

/**
 * Returns the server's translation for a key, if it has the same shape (text or list) as the
 * translation bundled with the app.
 */
function fromServer(key: string, builtIn: unknown): unknown {
  const value = valueAt(overlay, key);
  const first = Array.isArray(value) ? value[0] : value;
  if (!isNode(builtIn)) return typeof first === "string" ? first : undefined;
  const isWhole = isNode(first) && (first !== value || isList(first));
  return isWhole && holdsTexts(first) ? first : undefined;
}

function translate(key: string, values?: Values): unknown {
  const builtIn = valueAt(getLanguagePack()?.texts, key);
  const value = fromServer(key, builtIn) ?? builtIn;
  return typeof value === "string" ? fill(value, values) : (value ?? values?.defaultValue ?? key);
}

/**
 * Returns the text for a key. TypeScript checks literal keys. A key that is built at run time may
 * be missing, so it needs a `defaultValue`.
 */
function t(key: TextKey, values?: Values): string;
function t(key: ListKey): TextList;
function t(key: string, values: Values & { defaultValue: string }): string;
function t(key: string, values?: Values): unknown {
  return translate(key, values);
}

export const i18n = { t };

export async function storeServerTranslations(
  language: Language,
  labels: Node = {},
): Promise<void> {
  overlay = labels;
  try {
    await keyValueStore.set(STORE_KEY + language, JSON.stringify(labels));
  } catch (error) {
    console.log("Failed to store translations: ", error);
  }
}

export async function loadTranslationsFromStorage(force = false): Promise<void> {
  const now = Date.now();
  if (!force && overlay && now < lastLoadAttempt + LOAD_INTERVAL) return;
  lastLoadAttempt = now;
  try {
    const text = await keyValueStore.get(STORE_KEY + getLanguage());
    if (!text) return;
    const stored: unknown = JSON.parse(text);
    if (isNode(stored) && !Array.isArray(stored)) overlay = stored;
  } catch (error) {
    console.log("Failed to load translations from storage: ", error);
  }
}
