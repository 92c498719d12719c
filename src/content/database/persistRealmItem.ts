import type { ApiRequest } from "@/core/config/buildRequest";
import { call, put, type Steps } from "@/core/effects";
import { actionLogMessage, LogMessageType } from "@/core/log/logMessage";
import { summariseError } from "@/core/log/redact";
import { actionAddRealmItem, actionAddRealmItemList, RealmType } from "@/core/state/realm";
import { reportCaught } from "@/platform/vendors/monitoring/onUncaughtError";
import type { Article } from "../model/article/Article";
import type { BlogArticle } from "../model/article/BlogArticle";
import {
  createRealmArticle,
  createRealmArticleList,
  createRealmBlog,
  createRealmBlogList,
} from "./createRealmItems";

type StoredType = RealmType.ARTICLE | RealmType.BLOG;

/** Logs, reports and rethrows a failure to store fetched content, so that its request fails. */
function* fail(error: unknown, details: object): Steps<never> {
  reportCaught(error);
  const record = { error: summariseError(error).message, ...details };
  yield* put(actionLogMessage(LogMessageType.REALM_ERROR, record));
  throw error;
}

/** Writes a fetched article or blog to the database, then records its hash and expiry in Redux. */
export function* persistRealmItem(
  data: Article | BlogArticle,
  type: StoredType,
  expirationDate: number,
  request: ApiRequest,
): Steps {
  try {
    const marker =
      type === RealmType.ARTICLE
        ? yield* call(createRealmArticle, data as Article, expirationDate)
        : yield* call(createRealmBlog, data as BlogArticle, expirationDate);
    yield* put(actionAddRealmItem(marker));
  } catch (error) {
    yield* fail(error, { extra: request.extra, response: request });
  }
}

export function* persistRealmItemList(
  list: readonly (Article | BlogArticle)[],
  type: StoredType,
  expirationDate: number,
  request: ApiRequest,
): Steps {
  try {
    const markers =
      type === RealmType.ARTICLE
        ? yield* call(createRealmArticleList, list as Article[], expirationDate)
        : yield* call(createRealmBlogList, list as BlogArticle[], expirationDate);
    yield* put(actionAddRealmItemList(markers, type));
  } catch (error) {
    yield* fail(error, { extra: request.extra });
  }
}
