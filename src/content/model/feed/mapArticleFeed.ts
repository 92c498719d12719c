import { mapList } from "@/core/mapping/mapList";
import type { Article } from "../article/Article";
import { ArticleMapper } from "../article/ArticleMapper";

/** Maps a response to a list of articles. A response without a list has no articles. */
export const mapArticleFeed = (data: unknown): Article[] =>
  mapList(ArticleMapper, (data as { feed?: unknown }).feed ?? [], "urn");
