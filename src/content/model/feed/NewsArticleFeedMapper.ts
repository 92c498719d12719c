import { Mapper } from "@/core/mapping/Mapper";
import type { Json } from "@/core/mapping/optional";
import { isUrnType, UrnType } from "@/core/mapping/urn";
import type { Article } from "../article/Article";
import { ArticleMapper } from "../article/ArticleMapper";
import type { BlogArticle } from "../article/BlogArticle";
import { BlogArticleMapper } from "../article/BlogArticleMapper";
import type { NewsItem } from "./NewsItem";
import { NewsItemType } from "./NewsItemType";

export type NewsArticleFeed = {
  articles: Article[];
  blogArticles: BlogArticle[];
  newsArticles: NewsItem[];
};

/** Maps a feed that is a plain list of articles and blogs. One invalid entry fails the feed. */
export const NewsArticleFeedMapper = new Mapper<NewsArticleFeed>(
  "NewsArticleFeedMapper",
  (json) => {
    const entries = (json.feed as Json[] | undefined) ?? [];
    const isBlog = ({ urn }: Json) => isUrnType(urn as string, UrnType.BLOG);
    return {
      articles: entries.filter((entry) => !isBlog(entry)).map((entry) => ArticleMapper.map(entry)),
      blogArticles: entries.filter(isBlog).map((entry) => BlogArticleMapper.map(entry)),
      newsArticles: entries.map((entry) => ({
        urn: entry.urn,
        position: entry.position,
        type: isBlog(entry) ? NewsItemType.BLOG : NewsItemType.ARTICLE,
      })),
    };
  },
);
