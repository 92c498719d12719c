import { type Action, createReducer } from "@/core/action";
import type { StockMarketIssue } from "../model/issue/StockMarketIssue";

export const ACTION_SET_ACTIVE_ARTICLE = "ACTION_SET_ACTIVE_ARTICLE";

/** The article, blog or web page that is open. The buttons in the screen's header act on it. */
export type ActiveArticle = {
  urn: string;
  title: string;
  shareUrl?: string;
  section?: string;
  /** The stocks that a blog refers to. */
  issues?: StockMarketIssue[];
};

type Payload = { activeArticle?: ActiveArticle };

export const actionSetActiveArticle = (activeArticle?: ActiveArticle): Action<Payload> => ({
  type: ACTION_SET_ACTIVE_ARTICLE,
  payload: { activeArticle },
});

export type ActiveArticleState = { readonly activeArticle?: ActiveArticle };

const ARTICLE_INITIAL_STATE: ActiveArticleState = {};

export const articleReducer = createReducer(ARTICLE_INITIAL_STATE, {
  [ACTION_SET_ACTIVE_ARTICLE]: (_state, { activeArticle }: Payload) => ({ activeArticle }),
});

export const selectActiveArticle = (state: {
  article: ActiveArticleState;
}): ActiveArticle | undefined => state.article.activeArticle;
