import { type Action, createReducer } from "@/core/action";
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

/** Replaces all bookmarks with the given list. */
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

export type BookmarkState = { bookmarks: readonly Bookmark[] };

const BOOKMARK_INITIAL_STATE: BookmarkState = { bookmarks: [] };

export const bookmarkReducer = createReducer<BookmarkState>(BOOKMARK_INITIAL_STATE, {
  [ACTION_SET_BOOKMARKS]: (state, { bookmarks }: { bookmarks: Bookmark[] }) => {
    const held = new Set(state.bookmarks.map(({ urn }) => urn));
    const added = bookmarks.filter(({ urn }) => !held.has(urn));
    return added.length ? { bookmarks: [...state.bookmarks, ...added] } : state;
  },
  [ACTION_REPLACE_BOOKMARKS]: (_state, { bookmarks }: { bookmarks: Bookmark[] }) => ({ bookmarks }),
  [ACTION_ADD_BOOKMARK]: (state, { bookmark }: { bookmark: Bookmark }) => ({
    bookmarks: [...state.bookmarks, bookmark],
  }),
  [ACTION_REMOVE_BOOKMARK]: (state, { urn }: { urn: string }) => ({
    bookmarks: state.bookmarks.filter((bookmark) => bookmark.urn !== urn),
  }),
});

type State = { bookmark: BookmarkState };

export const selectBookmarks = (state: State): readonly Bookmark[] => state.bookmark.bookmarks;

export const selectArticleIsBookmarked = (state: State, urn: string | undefined): boolean =>
  Boolean(urn) && state.bookmark.bookmarks.some((bookmark) => bookmark.urn === urn);
