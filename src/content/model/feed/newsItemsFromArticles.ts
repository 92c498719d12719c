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
 * Creates the items of the personalised news and the timeline. The order of the fields matters,
 * because timelines are compared by a hash of their items.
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
