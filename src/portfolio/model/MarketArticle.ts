import type { Recommendation } from "@/content/model/article/Article";
import type { StockValue } from "@/content/model/issue/StockMarketIssue";
import type { StockProgression } from "@/content/model/issue/StockProgression";
import type { SimpleImage } from "@/content/model/media/SimpleImage";

/** Looks like an issue of an article, but knows no more than its day change. */
export type MarketArticleTicker = {
  urn: string;
  ticker: string;
  progression: StockProgression;
  values: StockValue;
};

/** An article teaser of the market overview or of a position. */
export type MarketArticle = Recommendation & {
  urn: string;
  /** A date-time; next to a position the label made of it. */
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
