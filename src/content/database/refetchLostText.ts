import { call, put, select } from "@/core/effects";
import type { RequestMiddleware } from "@/core/request/fetchRequest";
import { cacheRemoveItem, selectCacheItem } from "@/core/state/cache";
import { actionAddRealmItem, type RealmState, type RealmType } from "@/core/state/realm";
import { RealmArticle } from "./RealmArticle";
import { RealmBlog } from "./RealmBlog";

const sources = { article: RealmArticle, blog: RealmBlog };

/**
 * Middleware that bypasses the request cache if the text is missing from the database, because
 * another tab cleared it or the write failed. It must come before the cache middleware.
 */
export const refetchLostText = (
  type: RealmType.ARTICLE | RealmType.BLOG,
  urn = "",
): RequestMiddleware =>
  function* (request, next) {
    const isKnown = yield* select(selectCacheItem, request.url);
    if (isKnown && !(yield* call(sources[type].hasText, urn))) {
      yield* put(cacheRemoveItem(request.url));
      const marker = yield* select(({ realm }: { realm: RealmState }) => realm[type][urn]);
      // Screens reread an article or blog only when its hash changes. Resetting the hash makes them
      // reread it even if the refetched text is identical.
      if (marker) yield* put(actionAddRealmItem({ ...marker, dataHash: "" }));
    }
    return yield* next(request);
  };
