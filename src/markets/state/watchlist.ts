import { type Action, createReducer, type PlainAction } from "@/core/action";
import type { IssueValue } from "../model/IssueValue";
import type { WatchlistItem } from "../model/WatchlistItem";

export const ACTION_FETCH_WATCHLIST_ITEMS = "ACTION_FETCH_WATCHLIST_ITEMS";
export const ACTION_ADD_TO_WATCHLIST = "ACTION_ADD_TO_WATCHLIST";
export const ACTION_REMOVE_FROM_WATCHLIST = "ACTION_REMOVE_FROM_WATCHLIST";
const ACTION_SET_WATCHLIST_ITEMS = "ACTION_SET_WATCHLIST_ITEMS";
const ACTION_RESET_WATCHLIST_ITEMS = "ACTION_RESET_WATCHLIST_ITEMS";
const ACTION_SET_SORTED_WATCHLIST_ISSUE_VALUES = "ACTION_SET_SORTED_WATCHLIST_ISSUE_VALUES";

export const actionFetchWatchlistItems = (): PlainAction => ({
  type: ACTION_FETCH_WATCHLIST_ITEMS,
});

export const actionAddToWatchlist = (issueUrn: string): Action<{ issueUrn: string }> => ({
  type: ACTION_ADD_TO_WATCHLIST,
  payload: { issueUrn },
});

export const actionRemoveFromWatchlist = (issueUrn: string): Action<{ issueUrn: string }> => ({
  type: ACTION_REMOVE_FROM_WATCHLIST,
  payload: { issueUrn },
});

export const actionSetWatchlistItems = (
  watchlistItems: WatchlistItem[],
): Action<{ watchlistItems: WatchlistItem[] }> => ({
  type: ACTION_SET_WATCHLIST_ITEMS,
  payload: { watchlistItems },
});

export const actionResetWatchlistItems = (): PlainAction => ({
  type: ACTION_RESET_WATCHLIST_ITEMS,
});

export const actionSetSortedWatchlistIssueValues = (
  issueValues: IssueValue[],
): Action<{ issueValues: IssueValue[] }> => ({
  type: ACTION_SET_SORTED_WATCHLIST_ISSUE_VALUES,
  payload: { issueValues },
});

export type WatchlistState = {
  /** The watchlist entries in the server's order. */
  readonly watchlist: WatchlistItem[];
  /** The watchlist's quotes, highest day change first; undefined until the first response. */
  readonly watchlistIssues?: IssueValue[];
};

const WATCHLIST_INITIAL_STATE: WatchlistState = { watchlist: [] };

export const watchlistReducer = createReducer(WATCHLIST_INITIAL_STATE, {
  [ACTION_SET_WATCHLIST_ITEMS]: (state, payload: { watchlistItems: WatchlistItem[] }) => ({
    ...state,
    watchlist: payload.watchlistItems,
  }),
  [ACTION_RESET_WATCHLIST_ITEMS]: () => ({ watchlist: [], watchlistIssues: [] }),
  [ACTION_SET_SORTED_WATCHLIST_ISSUE_VALUES]: (state, payload: { issueValues: IssueValue[] }) => ({
    ...state,
    watchlistIssues: payload.issueValues,
  }),
});

type State = { watchlist: WatchlistState };

export const selectWatchlistItems = (state: State) => state.watchlist.watchlist;

export const selectSortedWatchlistIssueValues = (state: State) => state.watchlist.watchlistIssues;
