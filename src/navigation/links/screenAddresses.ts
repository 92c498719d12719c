import type { InitialState, NavigationState, PartialState } from "@react-navigation/native";
import { extractIdFromUrn } from "@/core/mapping/urn";
import { openScreens } from "../model/openScreens";
import type { RootRoute } from "../model/routes";
import { type BottomTab, EBottomTabParamList } from "../model/tabs";
import { readPath, section, type Target } from "./deepLinks";

/**
 * The screens that a browser's address names, so that a reload opens them again, and the ids that
 * the address carries for each. All others need more than ids: there the reader gets back to the
 * screen below.
 */
const SCREENS: Partial<Record<RootRoute, readonly string[]>> = {
  Search: [],
  SearchIssues: [],
  Index: ["urn", "stockMarketGroupUrn"],
  Portfolio: ["urn"],
  Keywords: [],
  Menu: [],
  PrintEditionNewspaper: [],
  TrackPlayer: ["mediaId"],
  Playlist: ["mediaId"],
  Licenses: [],
  Mirelo: [],
  MarketWatchlist: [],
  MarketWallet: [],
  NewPortfolio: [],
  TransactionHistory: ["portfolioUrn", "issueUrn"],
  Video: ["videoUrn"],
  SingleVideo: ["videoId"],
};

const isId = (value: unknown): value is string =>
  typeof value === "string" && /^[\w:.-]+$/.test(value);
const isTab = (text: string): text is BottomTab => Object.hasOwn(EBottomTabParamList, text);
const isScreen = (text: string): text is RootRoute => Object.hasOwn(SCREENS, text);

const pickIds = (screen: RootRoute, read: (name: string) => unknown) =>
  Object.fromEntries(
    (SCREENS[screen] ?? []).flatMap((name) => {
      const value = read(name);
      return isId(value) ? [[name, value]] : [];
    }),
  );

function readScreen(address: string): Target | undefined {
  const { pathname, searchParams } = new URL(address, "http://app");
  const [name = "", page, ...rest] = pathname.split("/").filter(Boolean);
  if (rest.length || (page && !/^\w+$/.test(page))) return undefined;
  if (isTab(name)) return section(name, page);
  if (!isScreen(name)) return undefined;
  return [name, { ...pickIds(name, (id) => searchParams.get(id)), ...(page && { screen: page }) }];
}

/** The screens behind an address: the home screen, and above it what the address names. */
export function stateOfPath(address: string): InitialState | undefined {
  const target = readPath(address) ?? readScreen(address);
  if (!target) return undefined;
  const [name, params] = target;
  const home = { name: "Home" };
  return { routes: name === "Home" ? [{ name, params }] : [home, { name, params }] };
}

type Route = Parameters<typeof openScreens>[0];

function addressOf(route: Route): string | undefined {
  const { name, params = {} } = route;
  const { urn = "", id = "" } = params as { urn?: string; id?: string };
  if (name === "Article" || name === "BlogArticle")
    return `/blogOrArticle/${extractIdFromUrn(urn)}`;
  if (name === "BlogOrArticle") return `/blogOrArticle/${id}`;
  if (name === "Stock") return `/issue/${extractIdFromUrn(urn)}`;
  const [first, second, third] = openScreens(route);
  if (name === "Home") {
    const tab = second && second.name !== EBottomTabParamList.Newspaper ? second.name : "";
    return `/${[tab, tab && third?.name].filter(Boolean).join("/")}`;
  }
  if (!isScreen(name)) return undefined;
  if (first?.name === "MireloGuide") {
    const { mireloGuideCategory = "" } = (first.params ?? {}) as { mireloGuideCategory?: string };
    return `/mireloGuide/${mireloGuideCategory}`;
  }
  const ids = new URLSearchParams(pickIds(name, (key) => Reflect.get(params, key))).toString();
  return `/${name}${first ? `/${first.name}` : ""}${ids && `?${ids}`}`;
}

/** Ids and names of screens only: an address never holds a record, a token or a list. */
export function pathOfState(state: NavigationState | PartialState<NavigationState>): string {
  const open = state.routes.slice(0, (state.index ?? state.routes.length - 1) + 1);
  const addresses = open.map(addressOf).filter((address) => address !== undefined);
  return addresses.at(-1) ?? "/";
}
