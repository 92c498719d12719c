import type { Action } from "@/core/action";
import { BuildConfig } from "@/core/config/buildConfig";
import { buildRequest } from "@/core/config/buildRequest";
import { ApiConfig } from "@/core/config/endpoints";
import { put, type Steps, select } from "@/core/effects";
import { type CacheHandler, cacheFirstHelper } from "@/core/request/cachePolicies";
import { fetchRequest } from "@/core/request/fetchRequest";
import { addDeviceId } from "@/core/request/headerSteps";
import { ActionStatusEnum, actionStatusAdd } from "@/core/state/actionStatuses";
import { isCacheItemExpired, selectCacheItem } from "@/core/state/cache";
import { RealmType } from "@/core/state/realm";
import { authorizeClient } from "@/core/tokens/authorization";
import { failRequest } from "@/core/workers/failAction";
import { parseAnswer } from "@/core/workers/parseAnswer";
import { persistRealmItem } from "../database/persistRealmItem";
import { refetchLostText } from "../database/refetchLostText";
import type { Article } from "../model/article/Article";
import { ArticleMapper } from "../model/article/ArticleMapper";

const { ARTICLE } = ApiConfig.endpoints;
const TTL = 180;

const storeArticle: CacheHandler = (request, response, expirationDate) =>
  persistRealmItem(response.data as Article, RealmType.ARTICLE, expirationDate, request);

const steps = [
  cacheFirstHelper(TTL, storeArticle),
  parseAnswer((data) => ArticleMapper.map(data, true, { isDetail: true })),
  authorizeClient,
  addDeviceId,
];

/** Fetches an article into the object database, from which every screen reads it. */
export function* articleFetchWorker(action: Action<{ urn?: string }>): Steps {
  const { urn } = action.payload;
  if (!urn) return;
  try {
    const allSteps = [refetchLostText(RealmType.ARTICLE, urn), ...steps];
    const request = buildRequest(ARTICLE, { urn }, action);
    yield* fetchRequest(allSteps, request);
    // If no auth token is available, the request is skipped without an error. The fetch therefore
    // counts as successful only if the request cache now has a fresh entry for the article.
    const item = yield* select(selectCacheItem, BuildConfig.BASE_URL + request.url);
    const isStored = item && !isCacheItemExpired(item);
    const status = isStored ? ActionStatusEnum.SUCCESS : ActionStatusEnum.ERROR;
    yield* put(actionStatusAdd(action, status));
  } catch (error) {
    yield* failRequest(action, error, "content/article/");
  }
}
