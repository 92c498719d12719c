import { call, put, select } from "@/core/effects";
import type { RequestMiddleware } from "@/core/request/fetchRequest";
import { cacheRemoveItem, selectCacheItem } from "@/core/state/cache";
import { actionAddRealmItem, type RealmState, type RealmType } from "@/core/state/realm";
import { RealmArticle } from "./RealmArticle";
import { RealmBlog } from "./RealmBlog";

const sources = { article: RealmArticle, blog: RealmBlog };

/**
 * An answer is fresh only while the text that it brought is stored: another tab may have cleared it,
 * or the storage refused it. Stands before the step that looks at the cache.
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
      // With its old hash the text would come back unseen by the screens.
      if (marker) yield* put(actionAddRealmItem({ ...marker, dataHash: "" }));
    }
    return yield* next(request);
  };
