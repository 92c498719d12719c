import type { Action } from "@/core/action";
import type { Article } from "../model/article/Article";

// These Redux actions start the sagas that fetch articles. The store tracks a loading status for
// each action.

export const ACTION_ARTICLE_FETCH = "ACTION_ARTICLE_FETCH";
export const ACTION_FETCH_ARTICLE_TYPE = "ACTION_FETCH_ARTICLE_TYPE";
export const ACTION_FETCH_READ_MORE = "ACTION_FETCH_READ_MORE";
export const ACTION_INLINE_STORY_FETCH = "INLINE_STORY_FETCH";

type Urn = { urn: string };

export const actionArticleFetch = (urn: string): Action<Urn> => ({
  type: ACTION_ARTICLE_FETCH,
  payload: { urn },
});

export type ArticleTypeFetch = Urn & { accessToken?: string };

/** Finds out whether an id from a link belongs to an article or to a live blog. */
export const actionArticleTypeFetch = (
  urn: string,
  accessToken?: string,
): Action<ArticleTypeFetch> => ({
  type: ACTION_FETCH_ARTICLE_TYPE,
  payload: { urn, accessToken },
});

export type ReadMoreFetch = { readMoreUrns: string[] };

export const actionFetchReadMoreArticles = (readMoreUrns: string[]): Action<ReadMoreFetch> => ({
  type: ACTION_FETCH_READ_MORE,
  payload: { readMoreUrns },
});

export type InlineStoriesFetch = Urn & { article: Article };

export const actionInlineStoriesFetch = (article: Article): Action<InlineStoriesFetch> => ({
  type: ACTION_INLINE_STORY_FETCH,
  // The payload includes the URN so that the request's loading status is keyed by it, and is kept
  // when the article's content changes.
  payload: { urn: article.urn, article },
});
