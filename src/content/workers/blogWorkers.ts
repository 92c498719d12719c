import type { Action } from "@/core/action";
import { buildRequest } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { MarketConfig } from "@/core/config/marketConfig";
import { put, type Steps, select } from "@/core/effects";
import { isUrnType, UrnType } from "@/core/mapping/urn";
import { pollUntil } from "@/core/pollUntil";
import { type CacheHandler, cacheFirstHelper } from "@/core/request/cachePolicies";
import { fetchRequest } from "@/core/request/fetchRequest";
import { ActionStatusEnum, actionStatusAdd } from "@/core/state/actionStatuses";
import { RealmType } from "@/core/state/realm";
import { authorize } from "@/core/tokens/authorization";
import { failRequest } from "@/core/workers/failAction";
import { parseAnswer } from "@/core/workers/parseAnswer";
import { persistRealmItem } from "../database/persistRealmItem";
import { refetchLostText } from "../database/refetchLostText";
import type { BlogArticle } from "../model/article/BlogArticle";
import { BlogArticleMapper } from "../model/article/BlogArticleMapper";
import { actionStopFetchMarketLiveBlogArticle } from "../state/blogRequests";
import { actionSetLiveBlogUrn, selectLiveBlogUrn } from "../state/stockMarketSettings";

const { BLOG, BLOGPOST } = ApiConfig.endpoints;
const { cacheTimeToLive, updateFrequency } = MarketConfig.blog;

type BlogAction = Action<{ urn?: string }>;

const storeBlog: CacheHandler = (request, response, expirationDate) =>
  persistRealmItem(response.data as BlogArticle, RealmType.BLOG, expirationDate, request);

/**
 * The markets live blog is requested by a fixed alias. Its real URN is saved from the response, so
 * that screens can find the blog in the database.
 */
const storeMarketLiveBlog: CacheHandler = function* (request, response, expirationDate) {
  yield* storeBlog(request, response, expirationDate);
  yield* put(actionSetLiveBlogUrn((response.data as BlogArticle).urn));
};

const stepsWith = (handler: CacheHandler) => [
  cacheFirstHelper(cacheTimeToLive, handler),
  parseAnswer((data) => BlogArticleMapper.map(data, true)),
  authorize,
];

const blogSteps = stepsWith(storeBlog);
const marketLiveBlogSteps = stepsWith(storeMarketLiveBlog);

function* fetchBlog(
  action: BlogAction,
  steps: typeof blogSteps,
  endpoint: typeof BLOG | typeof BLOGPOST,
  storedUrn = action.payload.urn,
): Steps {
  const allSteps = [refetchLostText(RealmType.BLOG, storedUrn), ...steps];
  try {
    yield* fetchRequest(allSteps, buildRequest(endpoint, action.payload, action));
    yield* put(actionStatusAdd(action, ActionStatusEnum.SUCCESS));
  } catch (error) {
    yield* failRequest(action, error, endpoint.path);
  }
}

export function* blogWorker(action: BlogAction): Steps {
  const { urn } = action.payload;
  if (urn) yield* fetchBlog(action, blogSteps, isUrnType(urn, UrnType.BLOG) ? BLOG : BLOGPOST);
}

/** No screen fetches the markets live blog, so nothing starts this worker or the next one. */
export function* marketLiveBlogWorker(action: BlogAction): Steps {
  if (!action.payload.urn) return;
  const storedUrn = yield* select(selectLiveBlogUrn);
  yield* fetchBlog(action, marketLiveBlogSteps, BLOG, storedUrn);
}

/** Polls the markets live blog until the stop action for its URN is dispatched. */
export function* marketLiveBlogPollingWorker(action: BlogAction): Steps {
  const { urn } = action.payload;
  if (!urn) return;
  const { type } = actionStopFetchMarketLiveBlogArticle(urn);
  yield* pollUntil(type, () => marketLiveBlogWorker(action), updateFrequency);
}
