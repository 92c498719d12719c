import type { Recommendation } from "@/content/model/article/Article";
import type { StockValue } from "@/content/model/issue/StockMarketIssue";
import type { StockProgression } from "@/content/model/issue/StockProgression";
import type { SimpleImage } from "@/content/model/media/SimpleImage";

/** A security mentioned in a market teaser. Its only figure is the day change. */
export type MarketArticleTicker = {
  urn: string;
  ticker: string;
  progression: StockProgression;
  values: StockValue;
};

/** An article teaser in the market overview or below a portfolio holding. */
export type MarketArticle = Recommendation & {
  urn: string;
  /**
   * When the article was last updated: a raw date-time, or an already formatted date if the article
   * is about a portfolio holding.
   */
  updatedOn: string;
  createdOn: string;
  fullTimestamp: string;
  publishedOn: string;
  timestamp: string;
  title: string;
  embedded: { issues?: MarketArticleTicker[] };
  mainImage?: SimpleImage;
  section: string;
};
