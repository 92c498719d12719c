/*
 * Holds the reader's watchlist, its quotes, and the choices that are still being saved. Pressing
 * add or remove only records a choice, which `selectIsFollowed` prefers to the list, so the new
 * state shows before the list itself changes. The keep action carries the change into the list,
 * and the end action drops the choice. The list logic comes from `savedList`, while quotes and
 * choices are managed here.
 */
import { type Action, createReducer, type PlainAction } from "@/core/action";
import { ACTION_CHANGE_UNANSWERED, EMPTY_LIST, type SavedList, savedList } from "@/core/savedList";
import type { IssueValue } from "../model/IssueValue";
import { hasIssueInWatchlist, type WatchlistItem } from "../model/WatchlistItem";

export const ACTION_FETCH_WATCHLIST_ITEMS = "ACTION_FETCH_WATCHLIST_ITEMS";
export const ACTION_ADD_TO_WATCHLIST = "ACTION_ADD_TO_WATCHLIST";
export const ACTION_REMOVE_FROM_WATCHLIST = "ACTION_REMOVE_FROM_WATCHLIST";
const ACTION_END_WATCHLIST_CHANGE = "ACTION_END_WATCHLIST_CHANGE";
const ACTION_KEEP_WATCHLIST_CHANGE = "ACTION_KEEP_WATCHLIST_CHANGE";
export const ACTION_SET_WATCHLIST_ITEMS = "ACTION_SET_WATCHLIST_ITEMS";
export const ACTION_RESET_WATCHLIST_ITEMS = "ACTION_RESET_WATCHLIST_ITEMS";
export const ACTION_SET_SORTED_WATCHLIST_ISSUE_VALUES = "ACTION_SET_SORTED_WATCHLIST_ISSUE_VALUES";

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

export const actionEndWatchlistChange = (
  issueUrn: string,
  isAdded: boolean,
): Action<{ issueUrn: string; isAdded: boolean }> => ({
  type: ACTION_END_WATCHLIST_CHANGE,
  payload: { issueUrn, isAdded },
});

export const actionKeepWatchlistChange = (
  issueUrn: string,
  isAdded: boolean,
): Action<{ issueUrn: string; isAdded: boolean }> => ({
  type: ACTION_KEEP_WATCHLIST_CHANGE,
  payload: { issueUrn, isAdded },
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

/** The watchlist in the server's order. */
export type WatchlistState = SavedList<WatchlistItem> & {
  /** The watchlist's quotes, highest day change first; undefined until the first response. */
  readonly watchlistIssues?: IssueValue[];
  /**
   * The reader's latest choice for each security whose change is still being saved: true to follow
   * it, false to stop following it.
   */
  readonly choices: Readonly<Record<string, boolean>>;
};

const WATCHLIST_INITIAL_STATE: WatchlistState = { ...EMPTY_LIST, choices: {} };

/**
 * Entries are identified by the security's URN, not by their own `urn`. The reducer spreads each
 * result over the old state, which keeps the fields that a `SavedList` does not have.
 */
const { accept, receive, release } = savedList<WatchlistItem>(({ issueUrn }) => issueUrn);

/**
 * Overwrites an earlier choice for the same security, so only the latest press counts. The list
 * itself is not touched.
 */
const choose = (state: WatchlistState, issueUrn: string, isAdded: boolean): WatchlistState => ({
  ...state,
  choices: { ...state.choices, [issueUrn]: isAdded },
});

export const watchlistReducer = createReducer(WATCHLIST_INITIAL_STATE, {
  [ACTION_ADD_TO_WATCHLIST]: (state, payload: { issueUrn: string }) =>
    choose(state, payload.issueUrn, true),
  [ACTION_REMOVE_FROM_WATCHLIST]: (state, payload: { issueUrn: string }) =>
    choose(state, payload.issueUrn, false),
  // If the reader has pressed again in the meantime, the newer choice stays.
  [ACTION_END_WATCHLIST_CHANGE]: (state, payload: { issueUrn: string; isAdded: boolean }) => {
    // Takes the security's choice out and collects the remaining ones in a new object, without
    // changing the stored one.
    const { [payload.issueUrn]: choice, ...choices } = state.choices;
    // Suppose the reader adds a and then removes it while the first change is being saved: the
    // choice is now false. The end of the first change carries true, so the state stays as it is;
    // the end of the second carries false and clears the choice. Without a stored choice the
    // comparison fails as well, and nothing changes.
    return choice === payload.isAdded ? { ...state, choices } : state;
  },
  [ACTION_KEEP_WATCHLIST_CHANGE]: (state, payload: { issueUrn: string; isAdded: boolean }) => {
    const { issueUrn, isAdded } = payload;
    // The action carries only the security's URN, so it also fills the entry's own `urn`, which
    // `WatchlistItem` needs.
    return { ...state, ...accept(state, { urn: issueUrn, issueUrn }, isAdded) };
  },
  // This action type is defined by `savedList`, not here, and brings an `id` instead of an
  // `issueUrn`.
  [ACTION_CHANGE_UNANSWERED]: (state, { id }: { id: string }) => ({
    ...state,
    ...release(state, id),
  }),
  [ACTION_SET_WATCHLIST_ITEMS]: (state, payload: { watchlistItems: WatchlistItem[] }) => ({
    ...state,
    ...receive(state, payload.watchlistItems),
  }),
  // Sets the quotes to an empty array, not back to undefined, so a reset differs from a watchlist
  // that has had no response yet. Choices still being saved are kept.
  [ACTION_RESET_WATCHLIST_ITEMS]: (state) => ({ ...state, items: [], watchlistIssues: [] }),
  // The reducer does not sort: whoever dispatches this must already have put the highest day
  // change first.
  [ACTION_SET_SORTED_WATCHLIST_ISSUE_VALUES]: (state, payload: { issueValues: IssueValue[] }) => ({
    ...state,
    watchlistIssues: payload.issueValues,
  }),
});

type State = { watchlist: WatchlistState };

export const selectWatchlistItems = (state: State) => state.watchlist.items;

/** Selects the choice that is still being saved for a security, or undefined if there is none. */
export const selectWatchlistChoice = (state: State, issueUrn: string): boolean | undefined =>
  state.watchlist.choices[issueUrn];

/** Selects whether a security is followed, or will be once the reader's choice is saved. */
export const selectIsFollowed = (state: State, issueUrn: string): boolean =>
  selectWatchlistChoice(state, issueUrn) ??
  hasIssueInWatchlist(selectWatchlistItems(state), issueUrn);

/**
 * These quotes are separate from those in the `issueValues` state, so storing a single quote there
 * does not update them.
 */
export const selectSortedWatchlistIssueValues = (state: State) => state.watchlist.watchlistIssues;
