import { isTablet } from "@/design/device";
import type { BottomTab } from "../model/tabs";
import { NavigationService } from "../navigationService";

export type Target = [route: string, params?: object];

export const section = (tab: BottomTab, screen?: string): Target => [
  "Home",
  { screen: "Bottom", params: { screen: tab, params: screen ? { screen } : undefined } },
];
const magazine = (screen: string): Target => [
  "Mirelo",
  { screen: "MireloHome", params: { screen } },
];

/** The fixed paths that push messages carry. */
const PAGES: Readonly<Record<string, () => Target>> = {
  newspaper: () => (isTablet() ? section("Newspaper") : ["PrintEditionNewspaper"]),
  printEditionNewspaper: () => ["PrintEditionNewspaper"],
  customNewsFeed: () => section("News", "NewsNodefeed"),
  marketOverview: () => section("Market", "MarketOverview"),
  watchlist: () => section("Profile", "Watchlist"),
  wallet: () => section("Profile", "Wallet"),
  recentEpisodes: () => section("Podcasts", "RecentEpisodes"),
  allEpisodes: () => section("Podcasts", "AllEpisodes"),
  audioArticles: () => section("Podcasts", "AudioArticles"),
  notification: () => ["Menu", { screen: "Notifications" }],
  mirelo: () => magazine("MireloHome"),
  mireloGuide: () => magazine("Guide"),
};

const isNumber = (text: string) => /^\d+$/.test(text);

/** Where a path leads: nothing for one that no row knows, or whose id is none. */
export function readPath(path: string): Target | undefined {
  const [page, id, ...rest] = path.split(/[?#]/)[0].split("/").filter(Boolean);
  if (!page || rest.length) return undefined;
  if (id === undefined) return Object.hasOwn(PAGES, page) ? PAGES[page]() : undefined;
  if (page === "blogOrArticle" && isNumber(id)) return ["BlogOrArticle", { id }];
  if (page === "issue" && isNumber(id)) return ["Stock", { urn: `urn:issue:${id}` }];
  if (page === "mireloGuide" && /^[\w-]+$/.test(id)) {
    return ["Mirelo", { screen: "MireloGuide", params: { mireloGuideCategory: id } }];
  }
  return undefined;
}

/** A link that came with a push message, with or without a scheme and host in front. */
export function openDeepLink(link: string): void {
  const target = readPath(link.replace(/^[a-z][\w+.-]*:\/\//i, ""));
  if (target) NavigationService.navigate(...target);
}
