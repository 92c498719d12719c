import type { NavigatorScreenParams } from "@react-navigation/native";
import type { SnowplowArticleSource } from "@/analytics/model/vocabulary";
import type { StockMarketIssue } from "@/content/model/issue/StockMarketIssue";

type Opened = {
  /** How the reader came here, as the page view tells it. */
  transitionType?: string;
};

export type ArticleParams = {
  urn: string;
  source?: SnowplowArticleSource;
  /** The transition type of the page view. */
  action?: string;
  isStandAloneArticle?: boolean;
  /** The list that the reader came from, to swipe through. */
  articleUrns?: string[];
  /** The post of a live blog to scroll to. */
  postUrn?: string;
  /** Reported instead of those of the source's page. */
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

/** What `navigate(name, params)` accepts for every screen that covers the tabs. */
export type RootRoutes = {
  Home: NavigatorScreenParams<Record<string, object | undefined>> | undefined;
  Article: ArticleParams;
  BlogArticle: ArticleParams;
  BlogOrArticle: BlogOrArticleParams;
  ArticleImages: { urn: string; articleUrn?: string; imageUrn?: string; url?: string };
  Search: { searchIssues?: boolean } | undefined;
  SearchIssues: undefined;
  Stock: Opened & { urn: string; fromPage?: string };
  Index: Opened & { urn: string; stockMarketGroupUrn?: string };
  Images: { images: { urn?: string; url: string }[]; index?: number; hidePagination?: boolean };
  WebView: { href: string; title?: string };
  Chatbox: { html: string };
  Portfolio: { urn: string };
  Keywords: undefined;
  Menu: { screen?: string } | undefined;
  PrintEditionNewspaper: { action?: string; openFirstPublication?: boolean } | undefined;
  TrackPlayer: { mediaItem?: object; mediaId?: string };
  Playlist: { mediaId: string; sponsored?: boolean };
  DeveloperInfo: undefined;
  Licenses: undefined;
  Logs: undefined;
  Mirelo: { screen?: string; params?: object } | undefined;
  UpdateWatchlist: { urn: string; issues?: StockMarketIssue[] };
  MarketWatchlist: Opened | undefined;
  MarketWallet: Opened | undefined;
  NewPortfolio: undefined;
  EditPortfolio: { portfolio: object };
  AddPortfolioIssue: { portfolio: object };
  TransactionHistory: { portfolioUrn: string; issueUrn: string };
  Video: { videoUrn: string };
  SingleVideo: { videoId: string };
};
export type RootRoute = keyof RootRoutes;
