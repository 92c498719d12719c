import { getUniqueArrayBy } from "@/core/mapping/getUniqueArrayBy";
import { Mapper } from "@/core/mapping/Mapper";
import { toText } from "@/core/mapping/toText";
import { isUrnType, UrnType } from "@/core/mapping/urn";
import type { Article } from "../article/Article";
import { ArticleMapper } from "../article/ArticleMapper";
import type { BlogArticle } from "../article/BlogArticle";
import { BlogArticleMapper } from "../article/BlogArticleMapper";
import type { NewsItem } from "./NewsItem";
import { NewsItemType } from "./NewsItemType";
import { readEntries } from "./readEntries";

export type NewsArticleFeed = {
  articles: Article[];
  blogArticles: BlogArticle[];
  newsArticles: NewsItem[];
};

/** Maps a feed that is a plain list of articles and blogs. One invalid entry fails the feed. */
export const NewsArticleFeedMapper = new Mapper<NewsArticleFeed>(
  "NewsArticleFeedMapper",
  (json) => {
    const entries = readEntries(json.feed ?? [], ({ urn }) =>
      isUrnType(toText(urn), UrnType.BLOG) ? NewsItemType.BLOG : NewsItemType.ARTICLE,
    );
    const entriesOf = (type: NewsItemType) =>
      entries.flatMap(({ entry, kind }) => (kind === type ? entry : []));
    return {
      articles: entriesOf(NewsItemType.ARTICLE).map((entry) => ArticleMapper.map(entry)),
      blogArticles: entriesOf(NewsItemType.BLOG).map((entry) => BlogArticleMapper.map(entry)),
      newsArticles: getUniqueArrayBy(
        entries.map(({ entry: { urn, position }, kind }) => ({ urn, position, type: kind })),
        "urn",
      ),
    };
  },
);
