import { sha256Hex } from "@/platform/digest";
import type { Article } from "../article/Article";
import { ArticleMapper } from "../article/ArticleMapper";
import type { NewsItem } from "./NewsItem";
import { createPersonalizedNewsFromArticles } from "./newsItemsFromArticles";

/** The timeline of the latest articles. */
export type MostRecentNewsFeed = {
  readonly feed: NewsItem[];
  readonly articleUrns: string[];
  /** Tells whether a newer list differs; absent until the first answer. */
  readonly hash?: string;
};

export type MostRecentNews = { articles: Article[]; mostRecentNews: MostRecentNewsFeed };

/** Bad entries drop out; an answer without entries is an empty timeline. */
export function mapMostRecentNews(data: unknown): MostRecentNews {
  const { feed: entries } = data as { feed?: unknown };
  const articles = ArticleMapper.mapArray(entries ?? []);
  if (typeof data !== "object" || !articles) throw new Error("The feed cannot be read");
  const feed = createPersonalizedNewsFromArticles(articles);
  const articleUrns = feed.map(({ urn }) => urn);
  return { articles, mostRecentNews: { feed, articleUrns, hash: sha256Hex(JSON.stringify(feed)) } };
}
