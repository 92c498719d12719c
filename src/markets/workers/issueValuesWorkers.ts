/*
 * Turns the quote actions into requests, either once or repeatedly until a stop action arrives.
 * The start workers hand `pollUntil` the type of the matching stop action and a function that runs
 * the one-time worker for each round. Each round goes through `fetchOnce`, which makes the
 * requests and records the status. The quotes themselves are stored by the request functions.
 */
import type { Action } from "@/core/action";
import { MarketConfig } from "@/core/config/marketConfig";
import { put, type Steps, type Watcher } from "@/core/effects";
import { pollUntil } from "@/core/pollUntil";
import { ActionStatusEnum, actionStatusAdd, type HashedAction } from "@/core/state/actionStatuses";
import { failAction } from "@/core/workers/failAction";
import {
  ACTION_FETCH_GROUP_ISSUE_VALUES,
  ACTION_FETCH_ISSUE_VALUE,
  ACTION_FETCH_ISSUES_VALUE,
  ACTION_START_FETCH_GROUP_ISSUE_VALUES,
  ACTION_START_FETCH_ISSUE_VALUE,
  type actionStartFetchIssueValue,
  actionStopFetchGroupIssueValues,
  actionStopFetchIssueValue,
} from "../state/issueValues";
import { apiFetchGroupIssueValues, apiFetchIssueValue } from "./issueValueRequests";

/**
 * Fits the request functions for groups and for securities alike, which lets `fetchOnce` serve
 * both.
 */
type FetchQuotes = (urn: string, action: HashedAction) => Steps;
type UrnAction = Action<{ urn: string } | undefined>;

/**
 * Fetches the quotes for each URN in turn, then records the Redux action's status as succeeded or
 * failed.
 */
function* fetchOnce(fetchQuotes: FetchQuotes, urns: string[], action: HashedAction): Steps {
  try {
    // The first error ends the loop. If b fails among a, b and c, the quotes of a stay stored, c
    // is not requested, and the action as a whole counts as failed.
    for (const urn of urns) yield* fetchQuotes(urn, action);
    yield* put(actionStatusAdd(action, ActionStatusEnum.SUCCESS));
  } catch (error) {
    yield* failAction(action, error);
  }
}

function* fetchGroupIssueValuesWorker(action: UrnAction): Steps {
  const urn = action.payload?.urn;
  if (urn) yield* fetchOnce(apiFetchGroupIssueValues, [urn], action);
}

/**
 * Several URNs joined by commas are passed on as one entry and are not split here.
 */
function* fetchIssueValueWorker(action: UrnAction): Steps {
  const urn = action.payload?.urn;
  if (urn) yield* fetchOnce(apiFetchIssueValue, [urn], action);
}

/**
 * An empty list makes no request but still records success.
 */
function* fetchIssuesValueWorker(action: Action<{ urns: string[] } | undefined>): Steps {
  if (action.payload) yield* fetchOnce(apiFetchIssueValue, action.payload.urns, action);
}

const { updateFrequency } = MarketConfig.issues;

// Polls a group's quotes until its stop action is dispatched. Starting it twice has no effect.

function* startFetchGroupIssueValuesWorker(action: UrnAction): Steps {
  const urn = action.payload?.urn;
  if (!urn) return;
  // Taken from the action creator, so that the awaited type matches the dispatched one exactly.
  const { type } = actionStopFetchGroupIssueValues(urn);
  yield* pollUntil(type, () => fetchGroupIssueValuesWorker(action), updateFrequency);
}

function* startFetchIssueValueWorker(action: ReturnType<typeof actionStartFetchIssueValue>): Steps {
  const { urn, isWatchlist } = action.payload ?? {};
  if (!urn) return;
  // The stop action must be created with the same arguments as the start: a poller for "a,b" does
  // not end on a stop for "b,a", nor a watchlist's poller on a stop without the flag.
  const { type } = actionStopFetchIssueValue(urn, isWatchlist);
  // Each round passes on the original start action, because the request code reads `isWatchlist`
  // from it to decide where the quotes are stored.
  yield* pollUntil(type, () => fetchIssueValueWorker(action), updateFrequency);
}

/**
 * The stop actions have no watcher here, since `pollUntil` is given their types directly.
 */
export const issueValuesWatchers: Watcher[] = [
  // Nothing dispatches the first three actions: screens that use the Redux store poll their quotes.
  { type: ACTION_FETCH_GROUP_ISSUE_VALUES, kind: "every", worker: fetchGroupIssueValuesWorker },
  { type: ACTION_FETCH_ISSUE_VALUE, kind: "every", worker: fetchIssueValueWorker },
  { type: ACTION_FETCH_ISSUES_VALUE, kind: "every", worker: fetchIssuesValueWorker },
  {
    type: ACTION_START_FETCH_GROUP_ISSUE_VALUES,
    kind: "every",
    worker: startFetchGroupIssueValuesWorker,
  },
  { type: ACTION_START_FETCH_ISSUE_VALUE, kind: "every", worker: startFetchIssueValueWorker },
];
