import { sha256Hex } from "@/platform/system/encoding";
import type { Article } from "../article/Article";
import { mapArticleFeed } from "./mapArticleFeed";
import type { NewsItem } from "./NewsItem";
import { createPersonalizedNewsFromArticles } from "./newsItemsFromArticles";

/** The feed of the most recent articles. */
export type MostRecentNewsFeed = {
  readonly feed: NewsItem[];
  readonly articleUrns: string[];
  /** A hash of the latest-news articles, used to detect changes. It is absent until they load. */
  readonly hash?: string;
};

export type MostRecentNews = { articles: Article[]; mostRecentNews: MostRecentNewsFeed };

export function mapMostRecentNews(data: unknown): MostRecentNews {
  const articles = mapArticleFeed(data);
  const feed = createPersonalizedNewsFromArticles(articles);
  const articleUrns = feed.map(({ urn }) => urn);
  return { articles, mostRecentNews: { feed, articleUrns, hash: sha256Hex(JSON.stringify(feed)) } };
}
