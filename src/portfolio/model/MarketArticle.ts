import type { Recommendation } from "@/content/model/article/Article";
import type { StockValue } from "@/content/model/issue/StockMarketIssue";
import type { StockProgression } from "@/content/model/issue/StockProgression";
import type { SimpleImage } from "@/content/model/media/SimpleImage";

/** An issue in a market teaser. It has the shape of an article's issue, but only a day change. */
export type MarketArticleTicker = {
  urn: string;
  ticker: string;
  progression: StockProgression;
  values: StockValue;
};

/** An article teaser of the market overview or of a position. */
export type MarketArticle = Recommendation & {
  urn: string;
  /** A date-time, or a formatted date label if the article belongs to a position. */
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
