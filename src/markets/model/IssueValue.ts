import type { StockProgression } from "@/content/model/issue/StockProgression";
import type { LanguageList } from "@/content/model/LanguageList";
import { MarketConfig } from "@/core/config/marketConfig";

/** Milliseconds between two requests for a live quote. */
export const QUOTE_INTERVAL = MarketConfig.issues.updateFrequency * 1000;

/** The live quote of one listed security. */
export type IssueValue = {
  urn: string;
  ticker?: string;
  /** The change since the previous close in percent: 1.5 means 1.5 %. */
  dayChangePercentage?: number;
  lastPrice?: number;
  previousPrice?: number;
  currency: string;
  progression: StockProgression;
  updatedOn?: string;
  fullName: LanguageList;
  /**
   * True if the day's percentage change rose since the previous quote, false if it fell, and
   * undefined if it is unchanged.
   */
  dayChangePercentageIncrease?: boolean;
};
