import type { UseInfiniteQueryResult, UseQueryResult } from "@tanstack/react-query";
import { useState } from "react";
import { useDispatch } from "react-redux";
import { sendAnyway } from "../http/network";
import type { HashedAction } from "../state/actionStatuses";
import { useActionStatus } from "../useActionStatus";
import { useOnline } from "../useOnline";
import {
  type LoadState,
  loadState,
  type Outcome,
  outcomeOfAction,
  outcomeOfQuery,
} from "./loadState";
import { useRecovery } from "./useRecovery";

export type Load = LoadState & {
  /**
   * Repeats a failed request when the reader presses the retry button, and whatever else in sight has
   * failed. Unlike an automatic retry, it replaces the error message with a loading indicator.
   */
  retry: () => unknown;
};

/**
 * Returns a screen's load state, and repeats the request when it has failed. If the request depends
 * on what the reader enters, `subject` tells a new one from a repetition.
 */
export function useLoad(
  outcome: Outcome,
  hasContent: boolean,
  request: () => unknown,
  subject?: string,
): Load {
  // During a request, the screen keeps showing the previous request's outcome, so that an error
  // message does not flicker into a loader. Outcomes from before the screen mounted are ignored.
  const [seen, setSeen] = useState(outcome);
  const [kept, keep] = useState<Outcome>("new");
  if (seen !== outcome) {
    setSeen(outcome);
    if (outcome !== "running") keep(outcome);
  }
  const [seenSubject, setSeenSubject] = useState(subject);
  if (seenSubject !== subject) {
    setSeenSubject(subject);
    keep("new");
  }
  const shown = outcome === "running" ? kept : outcome;
  const recoverOthers = useRecovery(shown === "new" ? "new" : outcome, request);

  return {
    ...loadState(shown, hasContent, useOnline()),
    retry: () => {
      keep("new");
      recoverOthers();
      return request();
    },
  };
}

/**
 * Returns the load state of a TanStack query. If a next page failed, the retry requests that page.
 */
export function useQueryLoad(
  query: UseQueryResult<unknown> | UseInfiniteQueryResult<unknown>,
  hasContent?: boolean,
): Load {
  const lacksPage = "fetchNextPage" in query && query.isFetchNextPageError;
  const request = lacksPage ? query.fetchNextPage : query.refetch;
  const load = useLoad(outcomeOfQuery(query), hasContent ?? query.data !== undefined, () =>
    request({ cancelRefetch: false }),
  );
  return { ...load, retry: () => sendAnyway(load.retry) };
}

/**
 * Returns the load state of the saga that handles `action`. The caller must dispatch the action to
 * start loading; this hook dispatches it only to retry.
 */
export function useActionLoad(action: HashedAction, hasContent: boolean): Load {
  const dispatch = useDispatch();
  return useLoad(outcomeOfAction(useActionStatus(action)), hasContent, () => dispatch(action));
}
