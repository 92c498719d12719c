import { ServiceSettings } from "@/core/config/serviceSettings";
import { i18n } from "@/design/texts/i18n";
import type { TextKey } from "@/design/texts/textTable";

/** The ids of the shortcuts in the app icon's menu, as the operating system sends them. */
export const ShortcutType = {
  PODCAST: "Podcast",
  MIRELO: "Mirelo",
  RECENT_NEWS: "News",
  PORTFOLIO: "Portfolio",
} as const;

export const homeScreenShortcuts = () => [
  { id: ShortcutType.RECENT_NEWS, title: i18n.t("news.tabs.mostRecent"), symbol: "clock" },
  { id: ShortcutType.PORTFOLIO, title: i18n.t("shortcut.portfolio"), symbol: "briefcase" },
  { id: ShortcutType.PODCAST, title: i18n.t("shortcut.podcast"), symbol: "headphones" },
  { id: ShortcutType.MIRELO, title: "Mirelo", symbol: "book" },
];

const activity = (name: string) => `${ServiceSettings.shortcutPrefix}${name}`;

export const SiriShortcutActivityTypes = {
  HEADLINES: activity("headlines"),
  NEWSPARER: activity("newspaper"),
  PUZZLES: activity("puzzles"),
  MARKET: activity("market"),
  MARKET_BOARD: activity("marketboard"),
  PORTFOLIO: activity("portfolio"),
  PODCAST: activity("podcast"),
} as const;

/**
 * Builds a localized user activity: the description of an app page that the operating system uses
 * to suggest the page in its search and voice assistant.
 */
function describe(activityType: string, titleKey: TextKey, infoKey: string, ...words: string[]) {
  const title = i18n.t(titleKey);
  return {
    activityType,
    persistentIdentifier: activityType,
    title,
    requiredUserInfoKeys: [infoKey],
    keywords: [title.toLowerCase(), ...words],
    isEligibleForSearch: true,
    isEligibleForPrediction: true,
    isEligibleForHandoff: true,
    needsSave: true,
  };
}

const { HEADLINES, NEWSPARER, PUZZLES, MARKET, MARKET_BOARD, PORTFOLIO, PODCAST } =
  SiriShortcutActivityTypes;

export const headlineShortcut = () =>
  describe(
    HEADLINES,
    "shortcut.headlines",
    "headlines",
    i18n.t("pages.news").toLowerCase(),
    "headlines",
  );
export const newspaperShortcut = () =>
  describe(NEWSPARER, "shortcut.newspaper", "newspaper", "newspaper", "krant", "journal");
export const puzzlesShortcut = () => describe(PUZZLES, "shortcut.puzzles", "puzzles", "puzzles");
export const marketShortcut = () => describe(MARKET, "shortcut.market", "markets", "markets");
export const marketBoardShortcut = () =>
  describe(MARKET_BOARD, "shortcut.marketBoard", "market_board", "market board");
export const portfolioShortcut = () =>
  describe(PORTFOLIO, "shortcut.portfolio", "portfolio", "portfolio");
export const podcastShortcut = () => describe(PODCAST, "shortcut.podcast", "podcast", "podcast");
