import { type Action, createReducer, type PlainAction } from "@/core/action";
import type { MostRecentNewsFeed } from "../model/feed/mapMostRecentNews";

export const ACTION_MOST_RECENT_NEWS_FETCH = "ACTION_MOST_RECENT_NEWS_FETCH";
export const ACTION_SET_MOST_RECENT_NEWS = "ACTION_SET_MOST_RECENT_NEWS";
export const NEWS_ITEMS_REMOVE = "NEWS_ITEMS_REMOVE";

// An action's loading status is keyed by its type and payload. `reload` is kept out of the payload,
// so that a reload and a normal fetch share one status.
export const actionFetchMostRecentNews = (
  reload?: boolean,
): PlainAction & { reload?: boolean } => ({ type: ACTION_MOST_RECENT_NEWS_FETCH, reload });

export const actionSetMostRecentNews = (
  mostRecentNewsFeed: MostRecentNewsFeed,
): Action<{ mostRecentNewsFeed: MostRecentNewsFeed }> => ({
  type: ACTION_SET_MOST_RECENT_NEWS,
  payload: { mostRecentNewsFeed },
});

export const actionClearNews = (): PlainAction => ({ type: NEWS_ITEMS_REMOVE });

export type NewsState = { readonly mostRecentNewsFeed: MostRecentNewsFeed };

const NEWS_INITIAL_STATE: NewsState = { mostRecentNewsFeed: { feed: [], articleUrns: [] } };

export const newsReducer = createReducer(NEWS_INITIAL_STATE, {
  [ACTION_SET_MOST_RECENT_NEWS]: (
    _state,
    { mostRecentNewsFeed }: { mostRecentNewsFeed: MostRecentNewsFeed },
  ) => ({ mostRecentNewsFeed }),
  [NEWS_ITEMS_REMOVE]: () => NEWS_INITIAL_STATE,
});

export const selectMostRecentNewsFeed = (state: { news: NewsState }): MostRecentNewsFeed =>
  state.news.mostRecentNewsFeed;
