import { getRequestTimeout } from "@/core/config/buildConfig";
import { i18n } from "@/design/texts/i18n";
import { startUp } from "./startUp";

let mockHangs: boolean;
jest.mock("@/platform/storage/databaseDriver/browserStorage", () => {
  const texts: Record<string, string> = {
    CORVANE_SERVER_TRANSLATIONS_nl: '{"general":{"ok":"Goed"}}',
  };
  const answer = (result?: unknown) =>
    new Promise((resolve) => {
      if (!mockHangs) setTimeout(() => resolve(result), 10);
    });
  return {
    isNewStorage: () => answer(false),
    readStore: () => answer([]),
    changeStore: () => answer(),
    textsIn: () => ({
      get: (key: string) => answer(texts[key]),
      set: () => answer(),
      update: () => answer(),
      remove: () => answer(),
    }),
  };
});

/** The time limit of the start counts from when its module is loaded. */
const LOADED_AT = Date.now();
afterEach(() => jest.useRealTimers());

test.each([
  ["hangs", "OK"],
  ["works", "Goed"],
])(
  "with silent services and a storage that %s, the app opens in time and says %s",
  async (how, text) => {
    jest.useFakeTimers({ now: LOADED_AT });
    globalThis.fetch = () => new Promise(() => {});
    mockHangs = how === "hangs";
    const firstTexts: string[] = [];
    startUp().then(() => firstTexts.push(i18n.t("general.ok")));
    await jest.advanceTimersByTimeAsync(getRequestTimeout() + 100);
    expect(firstTexts).toEqual([text]);
  },
);
