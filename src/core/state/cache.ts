import { type Action, createReducer, type PlainAction } from "../action";

/** The request cache's entry for one URL. The response data is stored elsewhere. */
export type CacheItem = {
  readonly requestUrl: string;
  /** The expiry time in epoch milliseconds. */
  readonly expirationDate: number;
  readonly lastUsed: number;
};

type CacheState = Readonly<Record<string, CacheItem>>;
type State = { readonly cache: CacheState };

export const CACHE_ADD_ITEM = "CACHE_ADD_ITEM";
export const CACHE_REMOVE_ITEM = "CACHE_REMOVE_ITEM";
export const ACTION_CACHE_REMOVE_ITEM_LIST = "ACTION_CACHE_REMOVE_ITEM_LIST";
export const ACTION_CACHE_CLEAR = "ACTION_CACHE_CLEAR";
export const ACTION_CACHE_CLEANUP = "ACTION_CACHE_CLEANUP";
export const ACTION_RESET = "ACTION_RESET";
export const CACHE_OPEN = "CACHE_OPEN";
export const CACHE_ADD = "CACHE_ADD";
export const CACHE_CREATE_OR_OPEN = "CACHE_CREATE_OR_OPEN";

export function cacheAddItem(item: CacheItem): Action<{ item: CacheItem }> {
  return { type: CACHE_ADD_ITEM, payload: { item } };
}

export function cacheOpen(name: string): Action<{ name: string }> {
  return { type: CACHE_OPEN, payload: { name } };
}

export function cacheRemoveItem(requestUrl: string): Action<{ requestUrl: string }> {
  return { type: CACHE_REMOVE_ITEM, payload: { requestUrl } };
}

export function actionCacheRemoveItemList(
  requestUrls: readonly string[],
): Action<{ requestUrls: readonly string[] }> {
  return { type: ACTION_CACHE_REMOVE_ITEM_LIST, payload: { requestUrls } };
}

export function actionCacheClear(): PlainAction {
  return { type: ACTION_CACHE_CLEAR };
}

export function actionCacheCleanup(): PlainAction {
  return { type: ACTION_CACHE_CLEANUP };
}

/** Clears the app's cached content. `forced` is true when the reader requested the reset. */
export function actionResetApp(forced?: boolean): Action<{ forced?: boolean }> {
  return { type: ACTION_RESET, payload: { forced } };
}

export const CACHE_INITIAL_STATE: CacheState = {};

function without(state: CacheState, requestUrls: readonly string[]): CacheState {
  const gone = new Set(requestUrls);
  if (!requestUrls.some((url) => Object.hasOwn(state, url))) return state;
  return Object.fromEntries(Object.entries(state).filter(([url]) => !gone.has(url)));
}

export const cacheReducer = createReducer<CacheState>(CACHE_INITIAL_STATE, {
  [CACHE_ADD_ITEM]: (state, { item }: { item: CacheItem }) => ({
    ...state,
    [item.requestUrl]: item,
  }),
  [CACHE_REMOVE_ITEM]: (state, { requestUrl }: { requestUrl: string }) =>
    without(state, [requestUrl]),
  [ACTION_CACHE_REMOVE_ITEM_LIST]: (state, { requestUrls }: { requestUrls: readonly string[] }) =>
    without(state, requestUrls),
  [ACTION_CACHE_CLEAR]: () => CACHE_INITIAL_STATE,
});

export function selectCacheItem(state: State, url: string): CacheItem | undefined {
  return state.cache[url];
}

export function selectCacheItems(state: State): CacheState {
  return state.cache;
}

/** A cache entry is expired after its expiry time, or if a wrong clock dated it in the future. */
export function isCacheItemExpired(item: CacheItem, now = Date.now()): boolean {
  return now > item.expirationDate || item.lastUsed > now;
}

export function selectExpiredCacheItems(state: State): CacheItem[] {
  const now = Date.now();
  return Object.values(state.cache).filter((item) => isCacheItemExpired(item, now));
}
