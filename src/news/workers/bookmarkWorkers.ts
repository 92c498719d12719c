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
import { ActionStatusEnum, actionStatusAdd } from "@/core/state/actionStatuses";
import { authorize } from "@/core/tokens/authorization";
import { i18n } from "@/design/texts/i18n";
import { showToast } from "@/design/toast";
import { tellFailure } from "./tellFailure";

type BookmarkAction = Action<{ urn: string }>;
const { ADD_BOOKMARK, REMOVE_BOOKMARK } = ApiConfig.endpoints;

type List = { pages: { bookmarks: Bookmark[] }[] };

/**
 * Changes the list that is kept: the next run of the app may find no network to ask with. A failure
 * to renew it stays known.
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

/** Its row stays, and closes before the reader's eyes. */
function removeFromList(urn: string): void {
  changeList((bookmarks) =>
    bookmarks.map((bookmark) =>
      bookmark.urn === urn ? { ...bookmark, isRemoved: true } : bookmark,
    ),
  );
}

/** After a change the list of bookmarks is old. */
function renewList(): void {
  if (queryClient.getQueryData(BOOKMARKS)) {
    // One that is just being read would even miss some, as all have moved.
    const refetchType = queryClient.isFetching({ queryKey: BOOKMARKS }) ? "active" : "none";
    queryClient.invalidateQueries({ queryKey: BOOKMARKS, refetchType });
  } else {
    // A first answer on its way may know nothing of the change.
    queryClient.resetQueries({ queryKey: BOOKMARKS });
  }
}

function* changeBookmark(
  action: BookmarkAction,
  endpoint: Endpoint,
  change: "added" | "removed",
): Steps {
  const { urn } = action.payload;
  // Before a token is looked for: the next press already finds the button busy.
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
    // The pipeline has logged it, and what the reader sees is as it was.
    yield* put(actionStatusAdd(action, ActionStatusEnum.ERROR));
    // The change may have arrived all the same: the list will tell.
    if (isUnanswered(error)) queryClient.invalidateQueries({ queryKey: BOOKMARKS });
    yield* call(tellFailure, error);
  }
}

// A request that waits is never given up: its button would show that it runs for good.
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
