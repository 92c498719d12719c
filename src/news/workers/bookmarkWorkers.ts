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

/** Puts an article first that was just saved: the next run may find no network to ask with. */
function listFirst(saved: Bookmark): void {
  queryClient.setQueryData<List>(BOOKMARKS, (list) => {
    if (!list) return undefined;
    const pages = list.pages.map((page) => ({
      ...page,
      bookmarks: page.bookmarks.filter(({ urn }) => urn !== saved.urn),
    }));
    pages[0].bookmarks.unshift(saved);
    return { ...list, pages };
  });
}

/** After a change the list of bookmarks is old. */
function renewList(): void {
  // One that is just being read would even miss some, as all have moved.
  const refetchType = queryClient.isFetching({ queryKey: BOOKMARKS }) ? "active" : "none";
  queryClient.invalidateQueries({ queryKey: BOOKMARKS, refetchType });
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
      listFirst(saved);
    } else {
      yield* put(actionRemoveBookmark(urn));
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
