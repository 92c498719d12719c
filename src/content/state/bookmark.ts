import { type Action, createReducer } from "@/core/action";
import { ACTION_CHANGE_UNANSWERED, EMPTY_LIST, type SavedList, savedList } from "@/core/savedList";
import { ACTION_RESET } from "@/core/state/cache";
import type { Bookmark } from "../model/article/Bookmark";

export const ACTION_REQUEST_ADD_BOOKMARK = "ACTION_REQUEST_ADD_BOOKMARK";
export const ACTION_REQUEST_REMOVE_BOOKMARK = "ACTION_REQUEST_REMOVE_BOOKMARK";
export const ACTION_SET_BOOKMARKS = "ACTION_SET_BOOKMARKS";
export const ACTION_REPLACE_BOOKMARKS = "ACTION_REPLACE_BOOKMARKS";
export const ACTION_ADD_BOOKMARK = "ACTION_ADD_BOOKMARK";
export const ACTION_REMOVE_BOOKMARK = "ACTION_REMOVE_BOOKMARK";

/** Adds an article to the reader's bookmarks on the server. */
export const actionRequestAddBookmark = (urn: string): Action<{ urn: string }> => ({
  type: ACTION_REQUEST_ADD_BOOKMARK,
  payload: { urn },
});

/** Removes an article from the reader's bookmarks on the server. */
export const actionRequestRemoveBookmark = (urn: string): Action<{ urn: string }> => ({
  type: ACTION_REQUEST_REMOVE_BOOKMARK,
  payload: { urn },
});

/** Merges one page of the server's bookmark list into the state. */
export const actionSetBookmarks = (bookmarks: Bookmark[]): Action<{ bookmarks: Bookmark[] }> => ({
  type: ACTION_SET_BOOKMARKS,
  payload: { bookmarks },
});

/**
 * Replaces all bookmarks with the whole list, in which `isRemoved` marks those that the reader has
 * removed.
 */
export const actionReplaceBookmarks = (
  bookmarks: Bookmark[],
): Action<{ bookmarks: Bookmark[] }> => ({
  type: ACTION_REPLACE_BOOKMARKS,
  payload: { bookmarks },
});

export const actionAddBookmark = (bookmark: Bookmark): Action<{ bookmark: Bookmark }> => ({
  type: ACTION_ADD_BOOKMARK,
  payload: { bookmark },
});

export const actionRemoveBookmark = (urn: string): Action<{ urn: string }> => ({
  type: ACTION_REMOVE_BOOKMARK,
  payload: { urn },
});

export type BookmarkState = SavedList<Bookmark>;

const { accept, has, receive, release } = savedList<Bookmark>(({ urn }) => urn);

export const bookmarkReducer = createReducer<BookmarkState>(EMPTY_LIST, {
  // One page can show that a bookmark was added, and only the whole list that one was removed.
  [ACTION_SET_BOOKMARKS]: (state, { bookmarks }: { bookmarks: Bookmark[] }) =>
    receive(
      state,
      [...state.items, ...bookmarks.filter((one) => !has(state.items, one))],
      ({ item, isAdded }) => isAdded && has(bookmarks, item),
    ),
  [ACTION_REPLACE_BOOKMARKS]: (state, { bookmarks }: { bookmarks: Bookmark[] }) =>
    receive(
      state,
      bookmarks.filter(({ isRemoved }) => !isRemoved),
      ({ item, isAdded }) => !isAdded && !has(bookmarks, item),
    ),
  [ACTION_ADD_BOOKMARK]: (state, { bookmark }: { bookmark: Bookmark }) =>
    accept(state, bookmark, true),
  [ACTION_REMOVE_BOOKMARK]: (state, { urn }: { urn: string }) => accept(state, { urn }, false),
  [ACTION_CHANGE_UNANSWERED]: (state, { id }: { id: string }) => release(state, id),
  // At a logout the bookmarks are removed one by one, which must not hide those of the next reader.
  [ACTION_RESET]: (state) => (state.unconfirmed.length ? { ...state, unconfirmed: [] } : state),
});

type State = { bookmark: BookmarkState };

export const selectBookmarks = (state: State): readonly Bookmark[] => state.bookmark.items;

export const selectArticleIsBookmarked = (state: State, urn: string | undefined): boolean =>
  Boolean(urn) && state.bookmark.items.some((bookmark) => bookmark.urn === urn);
