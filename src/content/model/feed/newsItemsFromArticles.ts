import type { Article } from "../article/Article";
import type { NewsItem } from "./NewsItem";
import { NewsItemType } from "./NewsItemType";

export const createNewsItemsFromArticles = (articles: Article[]): NewsItem[] =>
  articles.map(({ urn, recommendationType, requestId, recommendationUserGroup }, position) => ({
    urn,
    position,
    type: NewsItemType.ARTICLE,
    recommendationType,
    requestId,
    recommendationUserGroup,
  }));

/**
 * Converts articles to list items for the personalised news and the latest-news timeline. Changes
 * to the timeline are detected by hashing its items, so reordering the fields changes the hash.
 */
export const createPersonalizedNewsFromArticles = (articles: Article[]): NewsItem[] =>
  articles.map((article, position) => ({
    urn: article.urn,
    position,
    type: NewsItemType.ARTICLE,
    basedUpon: article.basedUpon,
    updatedOn: article.updatedOn,
    recommendationType: article.recommendationType,
    recommendationUserGroup: article.recommendationUserGroup,
    requestId: article.requestId,
  }));
