import type { Article } from "../article/Article";
import type { LanguageList } from "../LanguageList";
import type { FundsBlock } from "./Fund";
import type { StockProgression } from "./StockProgression";

/** A price with its timestamp. */
export type StockBid = { price?: number; on?: string };

export type StockValue = {
  type: string;
  lastPrice?: number;
  /** The previous closing price. */
  previousPrice?: number;
  /** The day change in percent: 1.5 means 1.5 %. */
  dayChangePercentage?: number;
  lowPrice?: number;
  highPrice?: number;
  openPrice?: number;
  lastTime?: unknown;
  lastIndication?: unknown;
  volume?: number;
  updatedOn?: string;
  progression: StockProgression;
  bid?: StockBid;
  ask?: StockBid;
  last?: StockBid;
};

export type Statistics = {
  high12Month?: StockBid;
  low12Month?: StockBid;
  differences?: { "1Year"?: number; startOfYear?: number };
};

export type CoreData = {
  urn: string;
  year: number;
  pbRatio?: number;
  peRatio?: number;
  rateEndOfFiscalYear?: number;
  numberOfShares?: number;
  numberOfEmployees?: number;
  solvability?: number;
  currentRatio?: number;
  marginOfProfit?: number;
  /** The company's revenue growth, in percent. */
  rev?: number;
  /** Return on assets in percent. */
  roa?: number;
};

export type Consensus = { marketCap?: number };

/** The URL path of a security's or blog's page on one publisher's website. */
export type Path = { agencyGroupUrn?: string; path?: string };

export type RecentArticleList = { agencyGroup: { urn?: string }; articles?: Article[] };

/** One listed security: a share or an index. */
export type StockMarketIssue = {
  urn: string;
  exchangeCode: string;
  currency?: string;
  mic?: unknown;
  isinCode?: string;
  /** The instrument type "IND" means an index. */
  instrumentType?: string;
  listingAmount?: unknown;
  issuePercent?: unknown;
  commentEnabled?: boolean;
  ticker: string;
  fullName?: LanguageList;
  shortName?: LanguageList;
  paths?: Path[];
  statistics?: Statistics;
  embedded?: { recentArticles?: RecentArticleList[] };
  values: StockValue;
  coreData?: CoreData;
  consensus?: Consensus;
  funds?: FundsBlock;
};
