import type { Action } from "@/core/action";
import { DeeplinkConfig } from "@/core/config/deeplinkConfig";
import { call, delay, put, type Steps, select } from "@/core/effects";
import { appendArticleTypeToUrn, UrnType } from "@/core/mapping/urn";
import {
  ActionStatusEnum,
  actionStatusAdd,
  getActionStatus,
  isActionStatusRunning,
} from "@/core/state/actionStatuses";
import { failAction } from "@/core/workers/failAction";
import { RealmArticle } from "../database/RealmArticle";
import { RealmBlog } from "../database/RealmBlog";
import { type ArticleTypeFetch, actionArticleFetch } from "../state/articleRequests";
import { actionFetchBlogArticle } from "../state/blogRequests";
import { paywallHasAccessFetch } from "../state/paywalls";

/** Longer than any fetch takes with its renewals: about a minute. */
const MAX_CHECKS = 1200;

type Stored = { urn: string };

/** Starts the fetch and waits for what it stores; nothing when it ends without. */
function* fetchStored(
  fetchAction: Action<{ urn: string }>,
  load: (urn: string) => unknown,
): Steps<Stored | undefined> {
  const before = yield* select(getActionStatus, fetchAction);
  yield* put(fetchAction);
  for (let check = 0; check < MAX_CHECKS; check++) {
    const status = yield* select(getActionStatus, fetchAction);
    if (status && !isActionStatusRunning(status)) {
      const stored = (yield* call(load, fetchAction.payload.urn)) as Stored | undefined;
      // A status left from an earlier fetch says nothing about this one.
      if (stored || status !== before) return stored;
    }
    yield* delay(DeeplinkConfig.storeFetchInterval ** Math.min(check, 1));
  }
  return undefined;
}

/**
 * Finds out whether a number is a live blog's or an article's: whichever can be stored is the one.
 * Its access is then checked with the token of the link.
 */
export function* articleTypeWorker(action: Action<ArticleTypeFetch>): Steps {
  if (!action.payload) return;
  const { urn: id, accessToken } = action.payload;
  const blogFetch = actionFetchBlogArticle(appendArticleTypeToUrn(id, UrnType.BLOG));
  const articleFetch = actionArticleFetch(appendArticleTypeToUrn(id, UrnType.ARTICLE));
  try {
    const stored =
      (yield* fetchStored(blogFetch, RealmBlog.load)) ??
      (yield* fetchStored(articleFetch, RealmArticle.load));
    if (stored) yield* put(paywallHasAccessFetch(stored.urn, accessToken));
    yield* put(actionStatusAdd(action, ActionStatusEnum.SUCCESS));
  } catch (error) {
    yield* failAction(action, error);
  }
}
