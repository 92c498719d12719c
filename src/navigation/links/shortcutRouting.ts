import { SnowplowTransitionTypes } from "@/analytics/model/vocabulary";
import { isIos } from "@/core/config/buildConfig";
import { i18n } from "@/design/texts/i18n";
import type { Place } from "../model/routes";
import { ShortcutType, SiriShortcutActivityTypes } from "../model/shortcuts";
import { NavigationService } from "../navigationService";

/**
 * The delay in milliseconds before an app icon shortcut opens a news list, so that the app's home
 * page shows first.
 */
const NEWS_DELAY = 500;
const transitionType = SnowplowTransitionTypes.SIRI_CLICK;

const SHORTCUTS = new Map<string, Place>([
  [ShortcutType.PORTFOLIO, ["Wallet", { transitionType }]],
  [ShortcutType.RECENT_NEWS, ["MostRecent", { transitionType }]],
  [ShortcutType.MIRELO, ["Mirelo"]],
  [ShortcutType.PODCAST, ["Podcasts"]],
  ["Podcasts", ["Podcasts"]],
]);

/** Opens the screen of a home-screen shortcut. */
export function navigateToShortcut(type: string): void {
  const open = () => NavigationService.navigate(...(SHORTCUTS.get(type) ?? ["Home"]));
  if (type === ShortcutType.RECENT_NEWS) setTimeout(open, NEWS_DELAY);
  else open();
}

const HEADLINES: Place = ["Headlines", { transitionType }];

const ACTIVITIES = new Map<string, Place>([
  [SiriShortcutActivityTypes.MARKET, ["MarketOverview", { transitionType }]],
  [SiriShortcutActivityTypes.MARKET_BOARD, ["Board", { transitionType }]],
  [SiriShortcutActivityTypes.PODCAST, ["RecentEpisodes", { transitionType }]],
  [SiriShortcutActivityTypes.PORTFOLIO, ["Wallet", { transitionType }]],
  [
    SiriShortcutActivityTypes.NEWSPARER,
    ["PrintEditionNewspaper", { action: transitionType, openFirstPublication: true }],
  ],
]);

/**
 * Returns the puzzles web page, whose URL is in the translations that the server sends. Without
 * that URL, it returns the headlines page.
 */
function findPuzzles(): Place {
  const href = i18n.t("news.menu.puzzles.url", { defaultValue: "" });
  return href ? ["WebView", { href }] : HEADLINES;
}

/** Opens the page that the reader requested through the phone's assistant. */
export function handleIOSShortcutNavigation(activityType: string): void {
  if (!isIos()) return;
  const isPuzzles = activityType === SiriShortcutActivityTypes.PUZZLES;
  const place = isPuzzles ? findPuzzles() : (ACTIVITIES.get(activityType) ?? HEADLINES);
  NavigationService.navigate(...place);
}
