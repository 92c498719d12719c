import { SnowplowTransitionTypes } from "@/analytics/model/vocabulary";
import { isIos } from "@/core/config/buildConfig";
import { i18n } from "@/design/texts/i18n";
import { ShortcutType, SiriShortcutActivityTypes } from "../model/shortcuts";
import type { BottomTab } from "../model/tabs";
import { NavigationService } from "../navigationService";

/** The home page shows first, then the list slides over it. */
const NEWS_DELAY = 500;
const transitionType = SnowplowTransitionTypes.SIRI_CLICK;

/** Opens a section, at one of its pages when that is given. */
export function openSection(tab: BottomTab, screen?: string, params?: object): void {
  const section = { screen: tab, params: screen && { screen, params } };
  NavigationService.navigate("Home", { screen: "Bottom", params: section });
}

const openPodcasts = () => openSection("Podcasts");

const SHORTCUTS = new Map<string, () => void>(
  Object.entries({
    [ShortcutType.PORTFOLIO]: () => openSection("Profile", "Wallet", { transitionType }),
    [ShortcutType.RECENT_NEWS]: () => {
      setTimeout(() => openSection("News", "MostRecent", { transitionType }), NEWS_DELAY);
    },
    [ShortcutType.MIRELO]: () => NavigationService.navigate("Mirelo"),
    [ShortcutType.PODCAST]: openPodcasts,
    Podcasts: openPodcasts,
  }),
);

/** Home-screen shortcuts. */
export function navigateToShortcut(type: string): void {
  const open = SHORTCUTS.get(type);
  if (open) open();
  else NavigationService.navigate("Home");
}

const openHeadlines = () => openSection("News", "Headlines", { transitionType });

const ACTIVITIES = new Map<string, () => void>(
  Object.entries({
    [SiriShortcutActivityTypes.MARKET]: () =>
      openSection("Market", "MarketOverview", { transitionType }),
    [SiriShortcutActivityTypes.MARKET_BOARD]: () =>
      openSection("Market", "Board", { transitionType }),
    [SiriShortcutActivityTypes.PODCAST]: () =>
      openSection("Podcasts", "RecentEpisodes", { transitionType }),
    [SiriShortcutActivityTypes.PORTFOLIO]: () =>
      openSection("Profile", "Wallet", { transitionType }),
    [SiriShortcutActivityTypes.NEWSPARER]: () =>
      NavigationService.navigate("PrintEditionNewspaper", {
        action: transitionType,
        openFirstPublication: true,
      }),
    [SiriShortcutActivityTypes.PUZZLES]: () => {
      // Only the server's texts know where the puzzles are.
      const href = i18n.t("news.menu.puzzles.url", { defaultValue: "" });
      if (href) NavigationService.navigate("WebView", { href });
      else openHeadlines();
    },
  }),
);

/** Pages that the reader asked the phone's assistant for. */
export function handleIOSShortcutNavigation(activityType: string): void {
  if (isIos()) (ACTIVITIES.get(activityType) ?? openHeadlines)();
}
