/*
 * Holds the text and the results of the search for securities. The search action only carries the
 * request; its text and results come back through two separate store actions, each of which leaves
 * the other's field as it is. Removing the search data resets both at once.
 */
import { type Action, createReducer, type PlainAction } from "@/core/action";
import type { SearchArticle } from "@/search/model/SearchArticle";
import type { SearchIssue } from "@/search/model/SearchIssue";

export const ACTION_SEARCH_ISSUE = "ACTION_SEARCH_ISSUE";
export const ACTION_STORE_SEARCH_ISSUE_DATA = "ACTION_STORE_SEARCH_ISSUE_DATA";
export const ACTION_REMOVE_SEARCH_DATA = "ACTION_REMOVE_SEARCH_DATA";
export const ACTION_STORE_SEARCH_STRING = "ACTION_STORE_SEARCH_STRING";

export type IssueSearch = { searchString: string; articleSize: number; issueSize: number };

/**
 * `articleSize` is fixed at 1, so callers choose only the text and `issueSize`. The type is the
 * same as that of `actionSearchIssue`, which differs by having no payload.
 */
export const actionSearchIssues = (
  searchString: string,
  issueSize: number,
): Action<IssueSearch> => ({
  type: ACTION_SEARCH_ISSUE,
  payload: { searchString, articleSize: 1, issueSize },
});

/**
 * This action has no payload and serves as the key of the loading status that all security searches
 * share.
 */
export const actionSearchIssue = (): PlainAction => ({ type: ACTION_SEARCH_ISSUE });

export const actionStoreSearchIssueData = (
  searchIssues: SearchIssue[],
): Action<{ searchIssues: SearchIssue[] }> => ({
  type: ACTION_STORE_SEARCH_ISSUE_DATA,
  payload: { searchIssues },
});

export const actionRemoveSearchData = (): PlainAction => ({ type: ACTION_REMOVE_SEARCH_DATA });

export const actionStoreSearchedString = (
  searchedWord: string,
): Action<{ searchedWord: string }> => ({
  type: ACTION_STORE_SEARCH_STRING,
  payload: { searchedWord },
});

type SearchState = {
  /** The most recent search text for which the search for securities succeeded. */
  readonly searchedWord: string;
  /**
   * Undefined until results are first stored, and an empty array after the search data was
   * removed. The order matters, because `getSearchIssueForArticle` takes the first entry as the
   * best match.
   */
  readonly searchIssues?: SearchIssue[];
  readonly page?: number;
  readonly searchFeed?: SearchArticle[];
};

const SEARCH_INITIAL_STATE: SearchState = { searchedWord: "" };

export const searchReducer = createReducer(SEARCH_INITIAL_STATE, {
  [ACTION_STORE_SEARCH_STRING]: (state, payload: { searchedWord: string }) => ({
    ...state,
    searchedWord: payload.searchedWord,
  }),
  // Replaces the previous results as a whole. The search text is left alone, since it arrives with
  // its own action.
  [ACTION_STORE_SEARCH_ISSUE_DATA]: (state, payload: { searchIssues: SearchIssue[] }) => ({
    ...state,
    searchIssues: payload.searchIssues,
  }),
  // Builds the state afresh instead of spreading the old one, so that every other field is dropped
  // too. The result differs from the initial state in that `searchIssues` is an empty array, not
  // undefined.
  [ACTION_REMOVE_SEARCH_DATA]: () => ({ searchedWord: "", searchIssues: [] }),
});

type State = { search: SearchState };

export const selectSearchedWord = (state: State) => state.search.searchedWord;

export const getSearchIssues = (state: State) => state.search.searchIssues;

/** Selects the best matching security of the last search. */
export const getSearchIssueForArticle = (state: State) => getSearchIssues(state)?.at(0);

export const getPageIndex = (state: State) => state.search.page;

export const getSearchFeed = (state: State) => state.search.searchFeed;
