/*
 * Keeps the market news feed in the store and offers it whole or as the URNs of its articles.
 * Fetching and storing are separate actions: the fetch action changes nothing here, and the worker
 * that handles it dispatches the set action with the mapped items.
 */
import type { NewsItem } from "@/content/model/feed/NewsItem";
import { isAdvertisementNewsType, NewsItemType } from "@/content/model/feed/NewsItemType";
import { type Action, createReducer, type PlainAction } from "@/core/action";

export const ACTION_FETCH_MARKET_NEWS = "ACTION_FETCH_MARKET_NEWS";
export const ACTION_SET_MARKET_NEWS = "ACTION_SET_MARKET_NEWS";

// Loading statuses are keyed by an action's type and payload. `reload` is kept out of the payload
// so that a reload and a normal fetch share one status.
export const actionFetchMarketNews = (reload?: boolean): PlainAction & { reload?: boolean } => ({
  type: ACTION_FETCH_MARKET_NEWS,
  reload,
});

export const actionSetMarketNews = (
  marketNewsFeed: NewsItem[],
): Action<{ marketNewsFeed: NewsItem[] }> => ({
  type: ACTION_SET_MARKET_NEWS,
  payload: { marketNewsFeed },
});

export type MarketNewsState = { readonly feed: NewsItem[] };

const MARKET_NEWS_INITIAL_STATE: MarketNewsState = { feed: [] };

/**
 * Each answer replaces the whole feed; items from an earlier one are not merged in.
 */
export const marketNewsReducer = createReducer(MARKET_NEWS_INITIAL_STATE, {
  [ACTION_SET_MARKET_NEWS]: (_state, payload: { marketNewsFeed: NewsItem[] }) => ({
    feed: payload.marketNewsFeed,
  }),
});

type State = { market: { marketNews: MarketNewsState } };

export const selectMarketNewsFeed = (state: State): NewsItem[] => state.market.marketNews.feed;

/**
 * Anything that is not HTML, a podcast or an advertisement counts as an article, so a type newly
 * added to `NewsItemType` is included unless it is excluded here.
 */
const isArticle = ({ type }: NewsItem) =>
  type !== NewsItemType.HTML && type !== NewsItemType.PODCAST && !isAdvertisementNewsType(type);

/**
 * Keeps the feed's order and builds a new array on each call, even if the feed is unchanged. A
 * feed of an article, a podcast and another article gives two URNs.
 */
export const selectMarketNewsFeedUrns = (state: State): string[] =>
  selectMarketNewsFeed(state).flatMap((item) => (isArticle(item) ? item.urn : []));
