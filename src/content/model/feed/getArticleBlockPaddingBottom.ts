import { Metrics } from "@/design/metrics";
import { NewsItemType } from "./NewsItemType";

/** These item types have their own top spacing. */
const spacedTypes = new Set<NewsItemType | undefined>([
  NewsItemType.BIG_NEWS_ARTICLE,
  NewsItemType.BIG_NEWS_BLOG,
  NewsItemType.SUBFEED,
]);

/** The space below a block of articles, by the kind of the item that follows. */
export const getArticleBlockPaddingBottom = (nextType?: NewsItemType): number =>
  spacedTypes.has(nextType) ? 0 : Metrics.margins.large;
