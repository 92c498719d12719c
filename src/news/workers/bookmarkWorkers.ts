import type { Bookmark } from "@/content/model/article/Bookmark";
import { BOOKMARKS } from "@/content/model/queryKeys";
import {
  ACTION_REQUEST_ADD_BOOKMARK,
  ACTION_REQUEST_REMOVE_BOOKMARK,
  actionAddBookmark,
  actionRemoveBookmark,
} from "@/content/state/bookmark";
import type { Action } from "@/core/action";
import { buildRequest } from "@/core/config/buildRequest";
import { ApiConfig, type Endpoint } from "@/core/config/endpoints";
import { call, put, type Steps, type Watcher } from "@/core/effects";
import { queryClient } from "@/core/http/queryClient";
import { forPresentReader } from "@/core/presentReader";
import { fetchRequest } from "@/core/request/fetchRequest";
import { isUnanswered } from "@/core/request/sendRequest";
import { actionChangeUnanswered } from "@/core/savedList";
import { ActionStatusEnum, actionStatusAdd } from "@/core/state/actionStatuses";
import { authorize } from "@/core/tokens/authorization";
import { i18n } from "@/design/texts/i18n";
import { showToast } from "@/design/toast";
import { showFailureToast } from "./showFailureToast";

type BookmarkAction = Action<{ urn: string }>;
const { ADD_BOOKMARK, REMOVE_BOOKMARK } = ApiConfig.endpoints;

type List = { pages: { bookmarks: Bookmark[] }[] };

/**
 * Edits the cached bookmark list without waiting for a refetch, so that the change is still there
 * if the app next starts offline. `setState` is used because `setQueryData` would clear the query's
 * error.
 */
function changeList(change: (bookmarks: Bookmark[], page: number) => Bookmark[]): void {
  const query = queryClient.getQueryCache().find<List>({ queryKey: BOOKMARKS });
  const list = query?.state.data;
  if (!list) return;
  const pages = list.pages.map((page, index) => ({
    ...page,
    bookmarks: change(page.bookmarks, index),
  }));
  query.setState({ data: { ...list, pages } });
}

function addToList(saved: Bookmark): void {
  changeList((bookmarks, page) => {
    const others = bookmarks.filter(({ urn }) => urn !== saved.urn);
    return page === 0 ? [saved, ...others] : others;
  });
}

/** The bookmark is only flagged as removed, so that its row can animate closed. */
function removeFromList(urn: string): void {
  changeList((bookmarks) =>
    bookmarks.map((bookmark) =>
      bookmark.urn === urn ? { ...bookmark, isRemoved: true } : bookmark,
    ),
  );
}

/** Marks the cached bookmark list as stale after a change. */
function renewList(): void {
  if (queryClient.getQueryData(BOOKMARKS)) {
    // A running fetch of the bookmarks is restarted, because adding or removing one shifts the
    // others between pages.
    const refetchType = queryClient.isFetching({ queryKey: BOOKMARKS }) ? "active" : "none";
    queryClient.invalidateQueries({ queryKey: BOOKMARKS, refetchType });
  } else {
    // No bookmarks are cached yet. Their first request is restarted, because its response may
    // predate the bookmark that was just added or removed.
    queryClient.resetQueries({ queryKey: BOOKMARKS });
  }
}

function* changeBookmark(
  action: BookmarkAction,
  endpoint: Endpoint,
  change: "added" | "removed",
): Steps {
  const { urn } = action.payload;
  // The request is marked as running before the access token is fetched, so that the bookmark
  // button is already busy on a second press.
  yield* put(actionStatusAdd(action, ActionStatusEnum.RUNNING));
  try {
    const request = { ...buildRequest(endpoint, undefined, action), data: { urn } };
    if (!(yield* fetchRequest(authorize, request))) throw new Error("No answer for the bookmark");
    yield* put(actionStatusAdd(action, ActionStatusEnum.SUCCESS));
    if (change === "added") {
      const saved = { urn, type: "article", bookmarkedOn: new Date().toString() };
      yield* put(actionAddBookmark(saved));
      addToList(saved);
    } else {
      yield* put(actionRemoveBookmark(urn));
      removeFromList(urn);
    }
    renewList();
    yield* call(showToast, i18n.t(`profile.bookmarks.${change}`));
  } catch (error) {
    // A failed bookmark request has already been logged, and there is no state to roll back.
    yield* put(actionStatusAdd(action, ActionStatusEnum.ERROR));
    // The server may have changed the bookmark without responding, so the list is refetched.
    if (isUnanswered(error)) {
      yield* put(actionChangeUnanswered(urn));
      queryClient.invalidateQueries({ queryKey: BOOKMARKS });
    }
    yield* call(showFailureToast, error);
  }
}

// Bookmark requests are never cancelled, because the bookmark button would then stay busy forever.
export const bookmarkWatchers: Watcher[] = [
  {
    type: ACTION_REQUEST_ADD_BOOKMARK,
    kind: "every",
    worker: forPresentReader((action: BookmarkAction) =>
      changeBookmark(action, ADD_BOOKMARK, "added"),
    ),
  },
  {
    type: ACTION_REQUEST_REMOVE_BOOKMARK,
    kind: "every",
    worker: forPresentReader((action: BookmarkAction) =>
      changeBookmark(action, REMOVE_BOOKMARK, "removed"),
    ),
  },
];
