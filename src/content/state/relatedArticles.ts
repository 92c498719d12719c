import { type Action, createReducer } from "@/core/action";
import type { Article, Node } from "../model/article/Article";

export const RELATED_ARTICLE_FETCH = "RELATED_ARTICLE_FETCH";
export const RELATED_ARTICLE_ADD = "RELATED_ARTICLE_ADD";
export const RELATED_ARTICLE_REMOVE = "RELATED_ARTICLE_REMOVE";

export type RelatedArticlesFetch = { urn: string; nodes?: Node[]; taxonomyUrn?: string };

export const actionRelatedArticlesFetch = (
  urn: string,
  nodes?: Node[],
  taxonomyUrn?: string,
): Action<RelatedArticlesFetch> => ({
  type: RELATED_ARTICLE_FETCH,
  payload: { urn, nodes, taxonomyUrn },
});

/** The related articles of a topic or section. `urn` is the topic's URN or the section's path. */
type RelatedArticleUrns = { urn: string; articles: string[] };

export const relatedArticleAdd = (
  relatedArticles: RelatedArticleUrns,
): Action<{ relatedArticles: RelatedArticleUrns }> => ({
  type: RELATED_ARTICLE_ADD,
  payload: { relatedArticles },
});

export const relatedArticlesRemove = (urn: string): Action<{ urn: string }> => ({
  type: RELATED_ARTICLE_REMOVE,
  payload: { urn },
});

export type RelatedArticlesState = Readonly<Record<string, string[]>>;

const RELATED_ARTICLES_INITIAL_STATE: RelatedArticlesState = {};

export const relatedArticlesReducer = createReducer(RELATED_ARTICLES_INITIAL_STATE, {
  [RELATED_ARTICLE_ADD]: (state, payload: { relatedArticles: RelatedArticleUrns }) => ({
    ...state,
    [payload.relatedArticles.urn]: payload.relatedArticles.articles,
  }),
  [RELATED_ARTICLE_REMOVE]: (state, { urn }: { urn: string }) => {
    const { [urn]: _removed, ...others } = state;
    return others;
  },
});

export const selectRelatedArticles = (
  { relatedArticles }: { relatedArticles: RelatedArticlesState },
  { taxonomyUrn = "", nodeString = "" }: Pick<Article, "taxonomyUrn" | "nodeString">,
): string[] | undefined => relatedArticles[taxonomyUrn] ?? relatedArticles[nodeString];
