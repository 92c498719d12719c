import { Mapper } from "@/core/mapping/Mapper";
import type { Json } from "@/core/mapping/optional";
import { isUrnType, UrnType } from "@/core/mapping/urn";
import type { Article } from "./Article";
import { ArticleMapper } from "./ArticleMapper";
import type { BlogArticle } from "./BlogArticle";
import { BlogArticleMapper } from "./BlogArticleMapper";
import type { NewsItem } from "./NewsItem";
import { NewsItemType } from "./NewsItemType";

export type NewsArticleFeed = {
  articles: Article[];
  blogArticles: BlogArticle[];
  newsArticles: NewsItem[];
};

/** Feeds that are plain lists of articles and blogs; one bad entry fails them. */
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
