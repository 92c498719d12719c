import { call, put, select } from "@/core/effects";
import type { RequestMiddleware } from "@/core/request/fetchRequest";
import { cacheRemoveItem, selectCacheItem } from "@/core/state/cache";
import { actionAddRealmItem, type RealmState, type RealmType } from "@/core/state/realm";
import { RealmArticle } from "./RealmArticle";
import { RealmBlog } from "./RealmBlog";

const sources = { article: RealmArticle, blog: RealmBlog };

/**
 * Request middleware that fetches an article or blog again if the request cache lists it as fresh
 * but its text is not in the database, for example after another browser tab cleared the database.
 * This middleware must come before the cache middleware.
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
