/*
 * Fetches the market news, puts the feed into the store and saves its articles and blog articles
 * in the Realm database. The response handler does the storing, and the worker around it makes the
 * request, asks for the market live blog and records the status. An error in the request skips
 * both of these last steps and is passed to `failAction`.
 */
import { persistRealmItemList } from "@/content/database/persistRealmItem";
import { NewsFeedMapper } from "@/content/model/feed/NewsFeedMapper";
import { actionFetchMarketLiveBlogArticle } from "@/content/state/blogRequests";
import type { PlainAction } from "@/core/action";
import { buildRequest } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { MarketConfig } from "@/core/config/marketConfig";
import { put, type Steps, type Watcher } from "@/core/effects";
import { type CacheHandler, cacheNetworkFirstHelper } from "@/core/request/cachePolicies";
import { fetchRequest } from "@/core/request/fetchRequest";
import { ActionStatusEnum, actionStatusAdd } from "@/core/state/actionStatuses";
import { RealmType } from "@/core/state/realm";
import { authorizeClient } from "@/core/tokens/authorization";
import { failAction } from "@/core/workers/failAction";
import { parseAnswer } from "@/core/workers/parseAnswer";
import { ACTION_FETCH_MARKET_NEWS, actionSetMarketNews } from "../state/marketNews";

const { GET_MARKET_NEWS } = ApiConfig.endpoints;
const CACHE_SECONDS = 60;

/**
 * Derived from the mapper's return type without its empty case, so the handler's cast follows any
 * change to the mapper.
 */
type MarketNews = NonNullable<ReturnType<typeof NewsFeedMapper.map>>;

const handleMarketNewsResponse: CacheHandler = function* (request, response, expirationDate) {
  // Without data the feed in the store and the saved articles stay as they are.
  if (!response.data) return;
  const { newsFeed, articles, blogArticles } = response.data as MarketNews;
  // The feed is stored first, so it does not have to wait for the database writes.
  yield* put(actionSetMarketNews(newsFeed.newsItems));
  yield* persistRealmItemList(blogArticles, RealmType.BLOG, expirationDate, request);
  yield* persistRealmItemList(articles, RealmType.ARTICLE, expirationDate, request);
};

/**
 * The handler casts the response data to what `NewsFeedMapper` returns, so the parsing step and
 * the cast must use the same mapper.
 */
const steps = [
  cacheNetworkFirstHelper(CACHE_SECONDS, handleMarketNewsResponse),
  parseAnswer((data) => NewsFeedMapper.map(data, true, { ignoreHeadlines: true })),
  authorizeClient,
];

/** Nothing dispatches this worker's action: the market news screen uses `useMarketNews`. */
function* fetchMarketNewsWorker(action: PlainAction): Steps {
  try {
    yield* fetchRequest(steps, buildRequest(GET_MARKET_NEWS, undefined, action));
    // Only dispatches the action for the live blog. The success recorded next therefore stands for
    // the news request, not for the blog's.
    yield* put(actionFetchMarketLiveBlogArticle(MarketConfig.blog.urn));
    yield* put(actionStatusAdd(action, ActionStatusEnum.SUCCESS));
  } catch (error) {
    yield* failAction(action, error);
  }
}

export const marketNewsWatchers: Watcher[] = [
  { type: ACTION_FETCH_MARKET_NEWS, kind: "every", worker: fetchMarketNewsWorker },
];
