import type { Action } from "@/core/action";
import { DeeplinkConfig } from "@/core/config/deeplinkConfig";
import { call, delay, put, type Steps, select } from "@/core/effects";
import { appendArticleTypeToUrn, UrnType } from "@/core/mapping/urn";
import { forPresentReader } from "@/core/presentReader";
import {
  type ActionStatus,
  ActionStatusEnum,
  actionStatusAdd,
  getActionStatus,
  isActionStatusRunning,
  isActionStatusSuccess,
  OFFLINE_ERROR_CODE,
  REFUSED_ERROR_CODE,
} from "@/core/state/actionStatuses";
import { failAction } from "@/core/workers/failAction";
import { RealmArticle } from "../database/RealmArticle";
import { RealmBlog } from "../database/RealmBlog";
import { type ArticleTypeFetch, actionArticleFetch } from "../state/articleRequests";
import { actionFetchBlogArticle } from "../state/blogRequests";
import { paywallHasAccessFetch } from "../state/paywalls";

/** The status of an article or blog fetch is polled at most this many times, about a minute. */
const MAX_CHECKS = 1200;

type Fetched = { urn: string; isStored: boolean; status?: ActionStatus };

/** Starts fetching an article or blog and waits until the fetch has ended. */
function* fetchStored(
  fetchAction: Action<{ urn: string }>,
  load: (urn: string) => unknown,
): Steps<Fetched> {
  const { urn } = fetchAction.payload;
  const before = yield* select(getActionStatus, fetchAction);
  yield* put(fetchAction);
  for (let check = 0; check < MAX_CHECKS; check++) {
    const status = yield* select(getActionStatus, fetchAction);
    // A request status left in Redux by an earlier fetch of the same article or blog is ignored.
    if (status && status !== before && !isActionStatusRunning(status)) {
      return { urn, status, isStored: Boolean(yield* call(load, urn)) };
    }
    yield* delay(DeeplinkConfig.storeFetchInterval ** Math.min(check, 1));
  }
  return { urn, isStored: false };
}

/** Returns the error code for an id that could be fetched neither as a blog nor as an article. */
function errorCodeOf(...fetched: Fetched[]): ActionStatus["errorCode"] {
  const codes = fetched.map(({ status }) =>
    isActionStatusSuccess(status) ? REFUSED_ERROR_CODE : status?.errorCode,
  );
  if (codes.includes(OFFLINE_ERROR_CODE)) return OFFLINE_ERROR_CODE;
  return codes.includes(undefined) ? undefined : REFUSED_ERROR_CODE;
}

/**
 * Finds out whether a link's id belongs to a live blog or an article by fetching it as each in
 * turn, then checks paywall access with the link's token.
 */
export const articleTypeWorker = forPresentReader(function* (
  action: Action<ArticleTypeFetch>,
): Steps {
  if (!action.payload) return;
  const { urn: id, accessToken } = action.payload;
  const blogFetch = actionFetchBlogArticle(appendArticleTypeToUrn(id, UrnType.BLOG));
  const articleFetch = actionArticleFetch(appendArticleTypeToUrn(id, UrnType.ARTICLE));
  yield* put(actionStatusAdd(action, ActionStatusEnum.RUNNING));
  try {
    const blog = yield* fetchStored(blogFetch, RealmBlog.load);
    const last = blog.isStored ? blog : yield* fetchStored(articleFetch, RealmArticle.load);
    if (last.isStored && last.status) {
      yield* put(paywallHasAccessFetch(last.urn, accessToken));
      yield* put(actionStatusAdd(action, last.status.status, last.status.errorCode));
    } else {
      yield* put(actionStatusAdd(action, ActionStatusEnum.ERROR, errorCodeOf(blog, last)));
    }
  } catch (error) {
    yield* failAction(action, error);
  }
});
