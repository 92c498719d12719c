import { isUrnType, UrnType } from "@/core/mapping/urn";
import type { ArticleBlock, NewsItem } from "./NewsItem";
import { NewsItemType } from "./NewsItemType";

export type NewsFeed = { newsItems: NewsItem[]; breaking: NewsItem[]; headline?: NewsItem };

/** Returns whether the feed item is an article or a blog, which can also lead the home page. */
export const isStory = ({ urn }: NewsItem): boolean =>
  isUrnType(urn, UrnType.ARTICLE) || isUrnType(urn, UrnType.BLOG);

/** Returns the URNs that the reader can swipe through after opening an article of the feed. */
export function getNewsFeedArticleUrns(feed?: NewsFeed): string[] {
  if (!feed) return [];
  const { breaking, headline, newsItems } = feed;
  const items = [...breaking, ...(headline ? [headline] : []), ...newsItems.filter(isStory)];
  return items.map(({ urn }) => urn);
}

export function getArticleBlocksFromNewsItems(newsItems: NewsItem[]): ArticleBlock[] {
  return newsItems.flatMap(({ type, articleBlock }) =>
    type === NewsItemType.ARTICLE_BLOCK && articleBlock ? [articleBlock] : [],
  );
}
