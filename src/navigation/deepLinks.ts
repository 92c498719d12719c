import {
  findFocusedRoute,
  getFocusedRouteNameFromRoute,
  type InitialState,
  type NavigationState,
  type PartialState,
} from "@react-navigation/native";
import { extractIdFromUrn } from "../content/model/urn";
import { isTablet } from "../design/device";
import type { BottomTab, FIRST_PAGES } from "./model/tabs";
import { EBottomTabParamList } from "./model/tabs";
import { NavigationService } from "./navigationService";

type Target = [route: string, params?: object];
type Page = (typeof FIRST_PAGES)[keyof typeof FIRST_PAGES] | (string & {});

const section = (tab: BottomTab, screen?: Page): Target => [
  "Home",
  { screen: "Bottom", params: { screen: tab, params: screen ? { screen } : undefined } },
];
const magazine = (screen: string): Target => [
  "Mirelo",
  { screen: "MireloHome", params: { screen } },
];

/** The fixed addresses, as push messages and the browser's address bar carry them. */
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
const isTab = (text: string): text is BottomTab => Object.hasOwn(EBottomTabParamList, text);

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
  // The pages of the sections, so that a reloaded browser stays where it was.
  return isTab(page) && /^\w+$/.test(id) ? section(page, id) : undefined;
}

/** A link that came with a push message, with or without a scheme and host in front. */
export function openDeepLink(link: string): void {
  const target = readPath(link.replace(/^[a-z][\w+.-]*:\/\//i, ""));
  if (target) NavigationService.navigate(...target);
}

/** The screens behind an address: the home screen, and above it what the address names. */
export function stateOfPath(path: string): InitialState | undefined {
  const target = readPath(path);
  if (!target) return undefined;
  const [name, params] = target;
  const home = { name: "Home" };
  return { routes: name === "Home" ? [{ name, params }] : [home, { name, params }] };
}

/** Ids and page names only: an address never holds a record, a token or a list. */
export function pathOfState(state: NavigationState | PartialState<NavigationState>): string {
  const top = state.routes[state.index ?? state.routes.length - 1];
  const { urn = "", id } = (top.params ?? {}) as { urn?: string; id?: string };
  if (top.name === "Article" || top.name === "BlogArticle") {
    return `/blogOrArticle/${extractIdFromUrn(urn)}`;
  }
  if (top.name === "BlogOrArticle" && id) return `/blogOrArticle/${id}`;
  if (top.name === "Stock") return `/issue/${extractIdFromUrn(urn)}`;
  if (top.name !== "Home") return "/";
  const page = findFocusedRoute(state)?.name;
  const tabs = top.state?.routes[0].state;
  const tab = tabs?.routes[tabs.index ?? 0];
  const isOpen = tab && page && getFocusedRouteNameFromRoute(tab);
  return isOpen ? `/${tab.name}/${page}` : "/";
}
