import type { Article } from "../article/Article";
import { ArticleMapper } from "../article/ArticleMapper";

/** Maps a response to a list of articles, and drops invalid entries. */
export function mapArticleFeed(data: unknown): Article[] {
  const isRecord = typeof data === "object" && data !== null;
  const articles = isRecord && ArticleMapper.mapArray((data as { feed?: unknown }).feed ?? []);
  if (!articles) throw new Error("The feed cannot be read");
  return articles;
}
