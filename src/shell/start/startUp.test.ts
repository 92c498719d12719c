import { getRequestTimeout } from "@/core/config/buildConfig";
import { i18n } from "@/design/texts/i18n";
import { startUp } from "./startUp";

let mockHangs: "never" | "writing" | "always";
jest.mock("@/platform/storage/databaseDriver/browserStorage", () => {
  const texts: Record<string, string> = {
    CORVANE_SERVER_TRANSLATIONS_nl: '{"general":{"ok":"Goed"}}',
    root: '{"damaged',
  };
  const answer = (result?: unknown, isWriting = false) =>
    new Promise((resolve) => {
      const hangs = isWriting ? mockHangs !== "never" : mockHangs === "always";
      if (!hangs) setTimeout(() => resolve(result), 10);
    });
  return {
    isNewStorage: () => answer(false),
    readStore: () => answer([]),
    changeStore: () => answer(undefined, true),
    textsIn: () => ({
      get: (key: string) => answer(texts[key]),
      set: () => answer(undefined, true),
      update: () => answer(undefined, true),
      remove: () => answer(undefined, true),
    }),
  };
});

/** The time limit of the start counts from when its module is loaded. */
const LOADED_AT = Date.now();
afterEach(() => jest.useRealTimers());

test.each([
  ["always", "OK"],
  ["writing", "Goed"],
  ["never", "Goed"],
] as const)(
  "with silent services, damaged state and a storage that hangs %s, the app opens in time and says %s",
  async (when, text) => {
    jest.useFakeTimers({ now: LOADED_AT });
    globalThis.fetch = () => new Promise(() => {});
    jest.spyOn(console, "warn").mockImplementation();
    mockHangs = when;
    const firstTexts: string[] = [];
    startUp().then(() => firstTexts.push(i18n.t("general.ok")));
    await jest.advanceTimersByTimeAsync(getRequestTimeout() + 100);
    expect(firstTexts).toEqual([text]);
  },
);
