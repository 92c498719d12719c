import { Metrics } from "@/design/metrics";
import { NewsItemType } from "./NewsItemType";

/** These types of news feed item have their own top spacing. */
const spacedTypes = new Set<NewsItemType | undefined>([
  NewsItemType.BIG_NEWS_ARTICLE,
  NewsItemType.BIG_NEWS_BLOG,
  NewsItemType.SUBFEED,
]);

/** Returns the space below a block of articles in a feed, which depends on the next item's type. */
export const getArticleBlockPaddingBottom = (nextType?: NewsItemType): number =>
  spacedTypes.has(nextType) ? 0 : Metrics.margins.large;
