const mockEntries = new Map<string, string>();
jest.mock("@/platform/storage/keyValueStore", () => ({
  keyValueStore: {
    get: async (key: string) => mockEntries.get(key),
    set: async (key: string, text: string) => {
      mockEntries.set(key, text);
    },
  },
}));

import { keyValueStore } from "@/platform/storage/keyValueStore";
import {
  getLanguageFromKey,
  i18n,
  loadTranslationsFromStorage,
  storeServerTranslations,
} from "./i18n";
import { nl } from "./nl";

afterEach(() => storeServerTranslations("nl", {}));

test("built-in texts are returned with their placeholders filled", () => {
  expect(i18n.t("errors.accessDenied.description", { page: "krant" })).toBe(
    "Meld je aan om toegang te krijgen tot krant",
  );
  expect(i18n.t("advertisements.unknown", { defaultValue: "" })).toBe("");
  expect(Object.keys(i18n.t("markets.menu.items"))).toHaveLength(5);
});

test("server texts win, key by key", async () => {
  await storeServerTranslations("nl", {
    news: { tabs: { mostRecent: "Laatste nieuws", mostRead: null } },
    errors: { accessDenied: { description: "Lees %{page} van %{day}" } },
    markets: { menu: { items: { _0: { title: "A", url: "b" } } } },
    drawer: { puzzles: { items: [{ title: "C", url: "d" }, {}] } },
  });
  expect(i18n.t("news.tabs.mostRecent")).toBe("Laatste nieuws");
  expect(i18n.t("news.tabs.mostRead")).toBe("Meest gelezen");
  expect(i18n.t("errors.accessDenied.description")).toBe("Lees %{page} van %{day}");
  expect(i18n.t("errors.accessDenied.description", { page: "X", day: "" })).toBe(
    "Lees X van %{day}",
  );
  expect(i18n.t("markets.menu.items")).toEqual({ _0: { title: "A", url: "b" } });
  expect(i18n.t("drawer.puzzles.items")).toEqual({ title: "C", url: "d" });
  expect(i18n.t("markets", { defaultValue: "none" })).toBe(nl.markets);
});

test.each<[string, unknown]>([
  ["pages.news", 5],
  ["pages.news", { title: "A" }],
  ["pages.news", [5]],
  ["pages.news", { _0: "A" }],
  ["markets.menu.items", "A"],
  ["markets.menu.items", { _0: { title: 5, url: "b" } }],
])("for %s the server's %j gives way to the built-in value", async (key, value) => {
  const builtIn = i18n.t(key as "pages.news");
  const labels = key.split(".").reduceRight<unknown>((inner, name) => ({ [name]: inner }), value);
  await storeServerTranslations("nl", labels as object as Record<string, unknown>);
  expect(i18n.t(key as "pages.news")).toBe(builtIn);
});

test("stored texts are restored, and corrupt ones are ignored", async () => {
  const log = jest.spyOn(console, "log").mockImplementation(() => {});
  const key = "CORVANE_SERVER_TRANSLATIONS_nl";
  await keyValueStore.set(key, JSON.stringify({ general: { ok: "Goed" } }));
  await loadTranslationsFromStorage(true);
  expect(i18n.t("general.ok")).toBe("Goed");

  await keyValueStore.set(key, JSON.stringify({ general: { ok: "Later" } }));
  await loadTranslationsFromStorage();
  expect(i18n.t("general.ok")).toBe("Goed");

  await keyValueStore.set(key, "{");
  await loadTranslationsFromStorage(true);
  expect(i18n.t("general.ok")).toBe("Goed");
  expect(log).toHaveBeenCalledWith(
    "Failed to load translations from storage: ",
    expect.any(SyntaxError),
  );
});

test("language keys", () => {
  expect(["nl-BE", "fr-BE", "en-UK", "_default", "de"].map(getLanguageFromKey)).toEqual([
    "nl",
    "fr",
    "en",
    "nl",
    undefined,
  ]);
});
