import { type Action, createReducer, type PlainAction } from "@/core/action";
import type { NewsItem } from "../model/feed/NewsItem";

export const ACTION_FETCH_MOST_READ_NEWS = "ACTION_FETCH_MOST_READ_NEWS";
export const ACTION_SET_MOST_READ_NEWS = "ACTION_SET_MOST_READ_NEWS";

// An action's loading status is keyed by its type and payload. `reload` is kept out of the payload,
// so that a reload and a normal fetch share one status.
export const actionFetchMostReadNews = (reload?: boolean): PlainAction & { reload?: boolean } => ({
  type: ACTION_FETCH_MOST_READ_NEWS,
  reload,
});

export const actionSetMostReadNews = (feed: NewsItem[]): Action<{ feed: NewsItem[] }> => ({
  type: ACTION_SET_MOST_READ_NEWS,
  payload: { feed },
});

export type MostReadNewsState = { readonly feed: NewsItem[] };

const MOST_READ_NEWS_INITIAL_STATE: MostReadNewsState = { feed: [] };

export const mostReadNewsReducer = createReducer(MOST_READ_NEWS_INITIAL_STATE, {
  [ACTION_SET_MOST_READ_NEWS]: (_state, { feed }: { feed: NewsItem[] }) => ({ feed }),
});

export const selectMostReadNews = (state: { mostReadNews: MostReadNewsState }): NewsItem[] =>
  state.mostReadNews.feed;
export const selectMostReadNewsUrns = (state: { mostReadNews: MostReadNewsState }): string[] =>
  selectMostReadNews(state).map(({ urn }) => urn);
