import type { LanguageList } from "@/content/model/LanguageList";
import type { MarketArticle } from "./MarketArticle";

/** Amounts in euro, percentages as 1.5 for 1.5 %. */
export type PortfolioPerformance = {
  /** Gained since the purchase. */
  yieldValue?: number;
  buyValue?: number;
  currentValue?: number;
  yieldPercentage?: number;
  previousCloseValue?: number;
  previousClosePercentage?: number;
  /** Gained since the previous close. */
  previousCloseGain?: number;
  isYieldIncrease: boolean;
  isYieldDecrease: boolean;
  isPreviousCloseIncrease?: boolean;
  isPreviousCloseDecrease?: boolean;
};

/** One position. */
export type PortfolioItem = {
  /** Of the issue. */
  urn: string;
  shortName: LanguageList;
  amount?: number;
  currentValue?: number;
  dayChange?: number;
  /** The price of the issue at the previous close. */
  previousCloseValue?: number;
  previousClosePercentage?: number;
  yield?: number;
  /** The current price of the issue, in its currency. */
  currentExchangeRate?: number;
  isPreviousCloseIncrease: boolean;
  isPreviousCloseDecrease: boolean;
  currency?: string;
  relatedArticle: MarketArticle[];
};

export type Portfolio = {
  urn: string;
  name: string;
  note?: string;
  isDefault?: boolean;
  performance: PortfolioPerformance;
  issues?: PortfolioItem[];
};

/** One hit of the search for issues that can be added. */
export type PortfolioSearchIssue = {
  id: number;
  exchangeName?: string;
  issueUrn: string;
  shortName?: string;
  ticker?: string;
  type?: string;
};
