/*
 * Holds the latest quotes in the store, with the actions that request, store and remove them. A
 * group is kept as a list of URNs, and the quotes themselves lie in one map by URN, so a security
 * that belongs to two groups has a single quote. The start, stop and fetch actions do not touch
 * this state: workers act on them and dispatch the store actions with the answers. Selectors join
 * the two maps again and leave out members without a quote.
 */
import { type Action, createReducer } from "@/core/action";
import type { IssueValue } from "../model/IssueValue";

export const ACTION_START_FETCH_GROUP_ISSUE_VALUES = "ACTION_START_FETCH_GROUP_ISSUE_VALUES";
/**
 * Only the prefix of the dispatched type: stopping group g1 dispatches
 * "ACTION_STOP_FETCH_GROUP_ISSUE_VALUES:g1", which a comparison with this constant alone does not
 * match.
 */
export const ACTION_STOP_FETCH_GROUP_ISSUE_VALUES = "ACTION_STOP_FETCH_GROUP_ISSUE_VALUES";
export const ACTION_FETCH_GROUP_ISSUE_VALUES = "ACTION_FETCH_GROUP_ISSUE_VALUES";
export const ACTION_START_FETCH_ISSUE_VALUE = "ACTION_START_FETCH_ISSUE_VALUE";
/**
 * Also just a prefix. For the URN a the full type ends in ":a", or in ":a:watchlist" for the
 * watchlist's poller.
 */
export const ACTION_STOP_FETCH_ISSUE_VALUE = "ACTION_STOP_FETCH_ISSUE_VALUE";
export const ACTION_FETCH_ISSUE_VALUE = "ACTION_FETCH_ISSUE_VALUE";
export const ACTION_FETCH_ISSUES_VALUE = "ACTION_FETCH_ISSUES_VALUE";
export const ACTION_STORE_GROUP_ISSUE_VALUES = "ACTION_STORE_GROUP_ISSUE_VALUES";
export const ACTION_REMOVE_GROUP_ISSUE_VALUES = "ACTION_REMOVE_GROUP_ISSUE_VALUES";
export const ACTION_STORE_ISSUE_VALUE = "ACTION_STORE_ISSUE_VALUE";
export const ACTION_REMOVE_ISSUE_VALUE = "ACTION_REMOVE_ISSUE_VALUE";

type Urn = { urn: string };

export const actionStartFetchGroupIssueValues = (urn: string): Action<Urn> => ({
  type: ACTION_START_FETCH_GROUP_ISSUE_VALUES,
  payload: { urn },
});

// The action type includes the URN, so that the action stops only the quote poller of that stock
// market group.
export const actionStopFetchGroupIssueValues = (urn: string): Action<Urn> => ({
  type: `${ACTION_STOP_FETCH_GROUP_ISSUE_VALUES}:${urn}`,
  payload: { urn },
});

export const actionFetchGroupIssueValues = (urn: string): Action<Urn> => ({
  type: ACTION_FETCH_GROUP_ISSUE_VALUES,
  payload: { urn },
});

/** `urn` may be several URNs joined by commas, which are then fetched in one request. */
export const actionStartFetchIssueValue = (
  urn: string,
  isWatchlist?: boolean,
): Action<Urn & { isWatchlist?: boolean }> => ({
  type: ACTION_START_FETCH_ISSUE_VALUE,
  payload: { urn, isWatchlist },
});

// The ":watchlist" suffix keeps two pollers apart that would otherwise share an action type: the
// one for a security, and the one for a watchlist that contains only that security.
export const actionStopFetchIssueValue = (urn: string, isWatchlist?: boolean): Action<Urn> => ({
  type: `${ACTION_STOP_FETCH_ISSUE_VALUE}:${urn}${isWatchlist ? ":watchlist" : ""}`,
  payload: { urn },
});

export const actionFetchIssueValue = (urn: string): Action<Urn> => ({
  type: ACTION_FETCH_ISSUE_VALUE,
  payload: { urn },
});

/**
 * The worker fetches these URNs one after the other, unlike URNs joined by commas, which go into a
 * single request.
 */
export const actionFetchIssuesValue = (urns: string[]): Action<{ urns: string[] }> => ({
  type: ACTION_FETCH_ISSUES_VALUE,
  payload: { urns },
});

export const actionStoreGroupIssueValues = (
  urn: string,
  issueValues: IssueValue[],
): Action<Urn & { issueValues: IssueValue[] }> => ({
  type: ACTION_STORE_GROUP_ISSUE_VALUES,
  payload: { urn, issueValues },
});

export const actionRemoveGroupIssueValues = (urn: string): Action<Urn> => ({
  type: ACTION_REMOVE_GROUP_ISSUE_VALUES,
  payload: { urn },
});

export const actionStoreIssueValue = (
  issueValue: IssueValue,
): Action<{ issueValue: IssueValue }> => ({
  type: ACTION_STORE_ISSUE_VALUE,
  payload: { issueValue },
});

export const actionRemoveIssueValue = (urn: string): Action<Urn> => ({
  type: ACTION_REMOVE_ISSUE_VALUE,
  payload: { urn },
});

export type IssueValuesState = {
  /** The members of each stock market group, in the order received. */
  readonly issueUrns: Readonly<Record<string, string[]>>;
  /**
   * Quotes by security URN, shared by all groups and by quotes that were stored singly.
   */
  readonly values: Readonly<Record<string, IssueValue>>;
};

export const ISSUE_VALUES_INITIAL_STATE: IssueValuesState = { issueUrns: {}, values: {} };

export const issueValuesReducer = createReducer(ISSUE_VALUES_INITIAL_STATE, {
  // Replaces the group's member list but merges its quotes into the shared map. If a group changes
  // from [a, b] to [b], the quote of a therefore stays in `values`. If a URN occurs twice in the
  // answer, its last quote wins.
  [ACTION_STORE_GROUP_ISSUE_VALUES]: (
    state,
    { urn, issueValues }: Urn & { issueValues: IssueValue[] },
  ) => ({
    issueUrns: { ...state.issueUrns, [urn]: issueValues.map((value) => value.urn) },
    values: {
      ...state.values,
      ...Object.fromEntries(issueValues.map((value) => [value.urn, value])),
    },
  }),
  // Deletes the quotes of all members, even those that another group lists or that were stored
  // singly. The other group keeps its URN list and shows the quote again once it is stored anew.
  [ACTION_REMOVE_GROUP_ISSUE_VALUES]: (state, { urn }: Urn) => {
    const members = state.issueUrns[urn];
    // An unknown group returns the same state object, so nothing appears to have changed. An empty
    // group is an empty array, which is truthy, and is removed normally.
    if (!members) return state;
    return {
      issueUrns: without(state.issueUrns, [urn]),
      values: without(state.values, members),
    };
  },
  [ACTION_STORE_ISSUE_VALUE]: (state, { issueValue }: { issueValue: IssueValue }) => ({
    ...state,
    values: { ...state.values, [issueValue.urn]: issueValue },
  }),
  // Group lists keep the URN; the selectors skip it while it has no quote.
  [ACTION_REMOVE_ISSUE_VALUE]: (state, { urn }: Urn) => ({
    ...state,
    values: without(state.values, [urn]),
  }),
});

/**
 * Copies the map without the given keys and leaves the original untouched. Keys that are not in
 * the map are ignored, but the result is a new object even then.
 */
function without<Value>(
  map: Readonly<Record<string, Value>>,
  keys: string[],
): Record<string, Value> {
  const removed = new Set(keys);
  return Object.fromEntries(Object.entries(map).filter(([key]) => !removed.has(key)));
}

type State = { market: { issueValues: IssueValuesState } };

const selectIssueValueUrns = (state: State) => state.market.issueValues.issueUrns;

/**
 * Yields undefined for a group that is not stored, as opposed to an empty array for a group
 * without members.
 */
export const selectIssueValueUrnsByGroupUrn = (state: State, groupUrn: string) =>
  selectIssueValueUrns(state)[groupUrn];

export const selectIssueValues = (state: State) => state.market.issueValues.values;

export const selectIssueValue = (urn: string) => (state: State) =>
  selectIssueValues(state)[urn] as IssueValue | undefined;

/**
 * Builds a new array on each call, in member order. `flatMap` drops a member without a quote,
 * because the empty array put in its place adds nothing.
 */
export function selectStockMarketGroupIssueValues(
  state: State,
  groupUrn: string,
): IssueValue[] | undefined {
  const values = selectIssueValues(state);
  return selectIssueValueUrnsByGroupUrn(state, groupUrn)?.flatMap((urn) => values[urn] ?? []);
}

/**
 * The last array handed out for each group URN. It lives beside the store and is shared by all
 * callers of the selector below.
 */
const lastLists = new Map<string, IssueValue[]>();

/**
 * Selects a stock market group's quotes. The array keeps its identity until one of the quotes is
 * replaced.
 */
export function selectIssueValuesByGroupUrn(
  state: State,
  groupUrn: string,
): IssueValue[] | undefined {
  const list = selectStockMarketGroupIssueValues(state, groupUrn);
  if (!list) return undefined;
  const last = lastLists.get(groupUrn);
  // Compares the quotes by identity, position by position. A new order or a newly stored object
  // with equal content therefore gives a new array, while changes to other securities do not. Two
  // empty lists count as the same.
  if (last?.length === list.length && last.every((value, index) => value === list[index])) {
    return last;
  }
  lastLists.set(groupUrn, list);
  return list;
}
