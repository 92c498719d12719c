import { type Action, createReducer, type PlainAction } from "../action";
import type { UserState } from "./user";

export const ACTION_FETCH_RECENTLY_READ_ARTICLES = "ACTION_FETCH_RECENTLY_READ_ARTICLES";
export const ACTION_CLEAR_RECENTLY_READ_ARTICLES = "ACTION_CLEAR_RECENTLY_READ_ARTICLES";
export const ACTION_SET_RECENTLY_READ_ARTICLES = "ACTION_SET_RECENTLY_READ_ARTICLES";
export const ACTION_ADD_RECENTLY_READ_ARTICLE = "ACTION_ADD_RECENTLY_READ_ARTICLE";

/** Maps the URN of an article or video to the time it was read, in epoch milliseconds. */
export type RecentlyReadState = Readonly<Record<string, number>>;

export const actionFetchRecentlyReadArticles = (
  reload?: boolean,
): PlainAction & { reload?: boolean } => ({ type: ACTION_FETCH_RECENTLY_READ_ARTICLES, reload });

/** Removes the expired "already read" marks of articles. */
export const actionClearRecentlyReadArticles = (): PlainAction => ({
  type: ACTION_CLEAR_RECENTLY_READ_ARTICLES,
});

export const actionSetRecentlyReadArticles = (
  recentlyReadArticles: RecentlyReadState,
): Action<{ recentlyReadArticles: RecentlyReadState }> => ({
  type: ACTION_SET_RECENTLY_READ_ARTICLES,
  payload: { recentlyReadArticles },
});

export const actionAddRecentlyReadArticle = (urn: string): Action<{ urn: string }> => ({
  type: ACTION_ADD_RECENTLY_READ_ARTICLE,
  payload: { urn },
});

const RECENTLY_READ_INITIAL_STATE: RecentlyReadState = {};

export const recentlyReadReducer = createReducer<RecentlyReadState>(RECENTLY_READ_INITIAL_STATE, {
  [ACTION_SET_RECENTLY_READ_ARTICLES]: (
    _state,
    payload: { recentlyReadArticles: RecentlyReadState },
  ) => payload.recentlyReadArticles,
  [ACTION_ADD_RECENTLY_READ_ARTICLE]: (state, { urn }: { urn: string }) => ({
    ...state,
    [urn]: Date.now(),
  }),
});

export const selectRecentlyReadArticles = (state: {
  recentlyRead: RecentlyReadState;
}): RecentlyReadState => state.recentlyRead;

export const selectShowArticleReadStatus = (state: { user: UserState }): boolean =>
  state.user.userSettings.showArticleReadStatus;

export const selectArticleIsRead = (
  state: { recentlyRead: RecentlyReadState; user: UserState },
  urn: string,
): boolean => selectShowArticleReadStatus(state) && Object.hasOwn(state.recentlyRead, urn);
