import type { SnowplowPage } from "@/analytics/model/pages";
import type { SnowplowArticleSource } from "@/analytics/model/vocabulary";
import type { StockMarketIssue } from "@/content/model/issue/StockMarketIssue";
import type { GalleryImage } from "@/content/model/media/SimpleImage";
import { isTablet } from "@/design/device";

/** Route parameters hold only ids and plain values. Each screen loads its own data by id. */
type Opened = {
  /** How the reader reached the screen, for the analytics page view event. */
  transitionType?: string;
};

export type ArticleParams = {
  urn: string;
  source?: SnowplowArticleSource;
  /** How the reader reached the article, for the analytics page view event. */
  action?: string;
  isStandAloneArticle?: boolean;
  /** The articles of the list that the reader came from. The reader can swipe between them. */
  articleUrns?: string[];
  /** The URN of the article to which the reader has swiped in the article screen. */
  shownUrn?: string;
  /** The post of a live blog to scroll to. */
  postUrn?: string;
  /**
   * `pageId` and `pageName` override what analytics reports as the page that linked to the article.
   */
  pageId?: string;
  pageName?: string;
};

export type BlogOrArticleParams = Opened & {
  id: string;
  url?: string;
  source?: SnowplowArticleSource;
  postUrn?: string;
  accessToken?: string;
};

/** The route parameters that tell a news feed page which newspaper section to show. */
export type FeedParams = Opened & { section: string; node?: string };

/**
 * The screens of the root stack: the home screen with the tabs, and those that open on top of it.
 */
export type RootRoutes = {
  Home: undefined;
  Article: ArticleParams;
  BlogArticle: ArticleParams;
  BlogOrArticle: BlogOrArticleParams;
  ArticleImages: { urn: string; articleUrn?: string; imageUrn?: string; url?: string };
  Search: { searchIssues?: boolean } | undefined;
  SearchIssues: undefined;
  /** If `fromPage` is given, analytics reports it as the page that the reader came from. */
  Stock: Opened & { urn: string; fromPage?: SnowplowPage };
  Index: Opened & { urn: string; stockMarketGroupUrn?: string };
  Images: { images: GalleryImage[]; index?: number; hidePagination?: boolean };
  WebView: { href: string; title?: string };
  Chatbox: { html: string };
  Portfolio: { urn: string };
  Keywords: undefined;
  Menu: undefined;
  /**
   * `openFirstPublication` opens the newest edition. After a logged-out reader was asked to log in
   * for it, its value is "afterLogin", so that the login is not requested a second time.
   */
  PrintEditionNewspaper:
    | { action?: string; openFirstPublication?: boolean | "afterLogin" }
    | undefined;
  /**
   * `mediaId` is the podcast episode to start. Without it, the full-screen player shows the episode
   * that is already in the mini player.
   */
  TrackPlayer: { mediaId?: string } | undefined;
  Playlist: { mediaId: string; sponsored?: boolean };
  DeveloperInfo: undefined;
  Licenses: undefined;
  Logs: undefined;
  Mirelo: undefined;
  UpdateWatchlist: { issues: readonly StockMarketIssue[] };
  MarketWatchlist: Opened | undefined;
  MarketWallet: Opened | undefined;
  NewPortfolio: undefined;
  EditPortfolio: { portfolioUrn: string };
  AddPortfolioIssue: { portfolioUrn: string };
  TransactionHistory: { portfolioUrn: string; issueUrn: string };
  Video: { videoUrn: string };
  SingleVideo: { videoId: string };
};
export type RootRoute = keyof RootRoutes;

/** The names of the screens in each nested navigator, keyed by that navigator's path. */
export const INNER_SCREENS = {
  "Home/Bottom": ["Newspaper", "News", "Market", "Podcasts", "Profile"],
  "Home/Bottom/News": [
    "Headlines",
    "NewsNodefeed",
    "MostRecent",
    "MostRead",
    "PoliticsEconomics",
    "Entrepreneurship",
    "Kez",
    "Zunda",
    "Hr",
    "Innovation",
    "Tech",
    "Opinion",
    "Culture",
  ],
  "Home/Bottom/Market": ["MarketOverview", "MarketNews", "Board"],
  "Home/Bottom/Podcasts": ["RecentEpisodes", "AllEpisodes", "AudioArticles"],
  "Home/Bottom/Profile": ["PersonalizedNews", "Wallet", "Watchlist", "Bookmarks"],
  Menu: [
    "MenuOverview",
    "Notifications",
    "AccountSettings",
    "About",
    "Help",
    "Privacy",
    "Logging",
    "Darkmode",
    "ReadState",
  ],
  Mirelo: ["MireloSearch", "MireloGuide", "MireloSubCategory"],
  // The magazine's first tab is its overview; its other tabs are named after an article category.
  "Mirelo/MireloTabs": [
    "MireloHome",
    "Food",
    "Travel",
    "Guide",
    "Interior",
    "Design",
    "Cars",
    "Fashion",
    "Architecture",
    "Art",
    "Sport",
    "Lifestyle",
  ],
} as const;
type InnerScreens = typeof INNER_SCREENS;
export type InnerRoute = InnerScreens[keyof InnerScreens][number];
/** The top tabs inside each bottom tab. */
export type SectionRoute =
  InnerScreens[`Home/Bottom/${Exclude<InnerScreens["Home/Bottom"][number], "Newspaper">}`][number];

/** The yearly food and travel guides that the magazine publishes. */
export const MireloGuideCategoryEnum = { Food: "Food", Travel: "Travel" } as const;
export type MireloGuideCategoryEnum = keyof typeof MireloGuideCategoryEnum;

/** The nested screens that need parameters. */
export type InnerParams = {
  MireloGuide: { mireloGuideCategory: MireloGuideCategoryEnum };
  MireloSubCategory: { taxonomyUrn: string; title: string };
};

/** Every screen of the app with its parameters. */
export type Routes = RootRoutes &
  InnerParams & { [Name in Exclude<InnerRoute, keyof InnerParams>]: Opened | undefined };
export type RouteName = keyof Routes;

type RouteWithoutNeeds = {
  [Name in RouteName]: undefined extends Routes[Name] ? Name : never;
}[RouteName];

/** A navigation target: a route name with its parameters, such as `["Stock", { urn }]`. */
export type Place =
  | [name: RouteWithoutNeeds]
  | { [Name in RouteName]: [name: Name, params: Routes[Name]] }[RouteName];

const WAYS = new Map<string, string[]>(
  Object.entries(INNER_SCREENS).flatMap(([way, names]) =>
    names.map((name): [string, string[]] => [name, way.split("/")]),
  ),
);

/**
 * Whether the route belongs to a nested navigator. If `outer` is given, the route must be nested
 * inside the screen with that name.
 */
export const isInnerRoute = (name: string, outer?: string): name is InnerRoute =>
  WAYS.has(name) && (!outer || Boolean(WAYS.get(name)?.includes(outer)));

type RootPlace = { name: RootRoute; params?: object };

/**
 * Converts a route name and its parameters to a route of the root navigator, using React
 * Navigation's nested `screen` parameters.
 */
export function fromRoot([name, params]: Place): RootPlace {
  // Tablets have a tab for the print edition, and phones a separate screen.
  if (name === "PrintEditionNewspaper" && isTablet()) return fromRoot(["Newspaper"]);
  if (name === "Newspaper" && !isTablet()) return fromRoot(["PrintEditionNewspaper"]);
  const way = WAYS.get(name) ?? [];
  return way.reduceRight<{ name: string; params?: object }>(
    (inner, outer) => ({
      name: outer,
      // With `pop`, a nested navigator goes back to the target screen if that is already open.
      params: { screen: inner.name, params: inner.params, pop: true },
    }),
    { name, params },
  ) as RootPlace;
}
