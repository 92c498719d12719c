import type { LanguageList } from "@/content/model/LanguageList";
import type { MarketArticle } from "./MarketArticle";

/** A portfolio's amounts are in euros, and a percentage of 1.5 means 1.5 %. */
export type PortfolioPerformance = {
  /** The gain of a holding or portfolio since the purchase. */
  yieldValue?: number;
  buyValue?: number;
  currentValue?: number;
  yieldPercentage?: number;
  previousCloseValue?: number;
  previousClosePercentage?: number;
  /** The gain of a holding or portfolio since the previous close. */
  previousCloseGain?: number;
  isYieldIncrease: boolean;
  isYieldDecrease: boolean;
  isPreviousCloseIncrease?: boolean;
  isPreviousCloseDecrease?: boolean;
};

/** A holding of one security in a portfolio. */
export type PortfolioItem = {
  /** The URN of the security. */
  urn: string;
  shortName: LanguageList;
  amount?: number;
  currentValue?: number;
  dayChange?: number;
  /** The price of the security at the previous close. */
  previousCloseValue?: number;
  previousClosePercentage?: number;
  yield?: number;
  /** The current price of the security, in its currency. */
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

/** A result of the search for securities to add to a portfolio. */
export type PortfolioSearchIssue = {
  id: number;
  exchangeName?: string;
  issueUrn: string;
  shortName?: string;
  ticker?: string;
  type?: string;
};
