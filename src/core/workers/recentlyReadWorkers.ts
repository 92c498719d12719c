import type { PlainAction } from "../action";
import { buildRequest } from "../config/buildRequest";
import { ApiConfig } from "../config/endpoints";
import { put, type Steps, select } from "../effects";
import { forgetOldMarks, marksOf } from "../model/recentlyRead";
import { forPresentReader } from "../presentReader";
import { type CacheHandler, cacheFirstHelper } from "../request/cachePolicies";
import { fetchRequest } from "../request/fetchRequest";
import { actionSetRecentlyReadArticles, selectRecentlyReadArticles } from "../state/recentlyRead";
import { selectUserDetails, selectUserIsLoggedIn } from "../state/user";
import { authorize } from "../tokens/authorization";
import { failAction } from "./failAction";

const TTL = 60;

const storeMarks: CacheHandler = function* (_request, response) {
  const { articlesRead } = response.data as { articlesRead: number[] };
  yield* put(actionSetRecentlyReadArticles(marksOf(articlesRead, Date.now())));
};

/**
 * Nothing dispatches this worker's action, so only articles that were read on this device are marked.
 */
export const recentlyReadArticlesFetchWorker = forPresentReader(function* (
  action: PlainAction,
): Steps {
  if (!(yield* select(selectUserIsLoggedIn))) return;
  const { urn } = yield* select(selectUserDetails);
  const values = { userId: urn.split(":")[2] };
  const request = buildRequest(ApiConfig.endpoints.GET_RECENTLY_READ_ARTICLES, values, action);
  try {
    yield* fetchRequest([cacheFirstHelper(TTL, storeMarks), authorize], request);
  } catch (error) {
    yield* failAction(action, error);
  }
});

export function* recentlyReadArticlesClearWorker(): Steps {
  const marks = yield* select(selectRecentlyReadArticles);
  yield* put(actionSetRecentlyReadArticles(forgetOldMarks(marks, Date.now())));
}
