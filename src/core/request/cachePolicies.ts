import type { ApiRequest } from "../config/buildRequest";
import { put, type Steps, select } from "../effects";
import { cacheAddItem, isCacheItemExpired, selectCacheItem } from "../state/cache";
import { isReload, type Next, type RequestMiddleware } from "./fetchRequest";
import type { ApiResponse } from "./sendRequest";

/** A callback that stores an API response's data, which counts as fresh until `expirationDate`. */
export type CacheHandler = (
  request: ApiRequest,
  response: ApiResponse,
  expirationDate: number,
) => Steps<unknown>;

const USUAL_TTL = 180;

/** Returns whether the URL has a fresh cache entry, and marks a fresh entry as used. */
export function* retrieveAndCache(url: string): Steps<boolean> {
  const item = yield* select(selectCacheItem, url);
  const now = Date.now();
  if (!item || isCacheItemExpired(item, now)) return false;
  yield* put(cacheAddItem({ ...item, lastUsed: now }));
  return true;
}

/** Sends the request, lets `handler` store the response, and adds the URL to the request cache. */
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

/** Always sends the request, and writes a cache entry for later cache-first requests. */
export const cacheNetworkFirst = executeAndCache;

export function* cacheFirst(
  request: ApiRequest,
  next: Next,
  ttlSeconds: number,
  handler?: CacheHandler,
  force = false,
): Steps<undefined> {
  if (!request.url) return;
  const isFresh = yield* retrieveAndCache(request.url);
  const isForced = force || isReload(request);
  if (!isFresh || isForced) yield* executeAndCache(request, next, ttlSeconds, handler);
}

/**
 * Skips the request while the URL's cached response is fresh, unless the request is forced or
 * reloads.
 */
export function cacheFirstHelper(
  ttlSeconds = USUAL_TTL,
  handler?: CacheHandler,
  force = false,
): RequestMiddleware {
  return (request, next) => cacheFirst(request, next, ttlSeconds, handler, force);
}

export function cacheNetworkFirstHelper(
  ttlSeconds = USUAL_TTL,
  handler?: CacheHandler,
): RequestMiddleware {
  return (request, next) => cacheNetworkFirst(request, next, ttlSeconds, handler);
}
