import type { ApiRequest } from "../config/buildRequest";
import { put, type Steps, select } from "../effects";
import { cacheAddItem, isCacheItemExpired, selectCacheItem } from "../state/cache";
import type { Next, RequestMiddleware } from "./fetchRequest";
import type { ApiResponse } from "./sendRequest";

/** Stores what a response brought; `expirationDate` is when it stops being fresh. */
export type CacheHandler = (
  request: ApiRequest,
  response: ApiResponse,
  expirationDate: number,
) => Steps<unknown>;

const USUAL_TTL = 180;

/** True when the address was answered recently enough; its entry then counts as used now. */
export function* retrieveAndCache(url: string): Steps<boolean> {
  const item = yield* select(selectCacheItem, url);
  const now = Date.now();
  if (!item || isCacheItemExpired(item, now)) return false;
  yield* put(cacheAddItem({ ...item, lastUsed: now }));
  return true;
}

/** The response reaches the app through the handler only: nothing is returned. */
export function* executeAndCache(
  request: ApiRequest,
  next: Next,
  ttlSeconds: number,
  handler?: CacheHandler,
): Steps<undefined> {
  const start = Date.now();
  const response = yield* next(request);
  if (!response || !handler) return;
  const expirationDate = start + ttlSeconds * 1000;
  yield* handler(request, response, expirationDate);
  yield* put(cacheAddItem({ requestUrl: request.url, expirationDate, lastUsed: start }));
}

export function* cacheFirst(
  request: ApiRequest,
  next: Next,
  ttlSeconds: number,
  handler?: CacheHandler,
  force = false,
): Steps<undefined> {
  if (!request.url) return;
  const isFresh = yield* retrieveAndCache(request.url);
  if (!isFresh || force) yield* executeAndCache(request, next, ttlSeconds, handler);
}

/** Skips the call while the address's last answer is fresh, unless forced. */
export function cacheFirstHelper(
  ttlSeconds = USUAL_TTL,
  handler?: CacheHandler,
  force = false,
): RequestMiddleware {
  return (request, next) => cacheFirst(request, next, ttlSeconds, handler, force);
}

/** Always calls; the entry serves later requests that look at the cache first. */
export function cacheNetworkFirstHelper(
  ttlSeconds = USUAL_TTL,
  handler?: CacheHandler,
): RequestMiddleware {
  return (request, next) => executeAndCache(request, next, ttlSeconds, handler);
}
