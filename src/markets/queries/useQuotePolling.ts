import { focusManager } from "@tanstack/react-query";
import { useSyncExternalStore } from "react";
import { useDispatch } from "react-redux";
import type { Action } from "@/core/action";
import { outcomeOfAction } from "@/core/load/loadState";
import { type Load, useLoad } from "@/core/load/useLoad";
import { useActionStatus } from "@/core/useActionStatus";
import { useOnline } from "@/core/useOnline";
import { useOnFocus } from "@/design/hooks/useOnFocus";
import {
  actionStartFetchGroupIssueValues,
  actionStartFetchIssueValue,
  actionStopFetchGroupIssueValues,
  actionStopFetchIssueValue,
} from "../state/issueValues";

/**
 * Counts the screens that use each quote poller, keyed by the action that stops the poller. The
 * last screen to leave stops it.
 */
const users = new Map<string, number>();

const isAppInSight = () => focusManager.isFocused();
const onSightChange = (listener: () => void) => focusManager.subscribe(listener);

type CreateAction = (urn: string) => Action;

/**
 * Polls quotes into the Redux store while the screen is focused and the app is visible. A new screen
 * uses `useIssueValues` instead, unless it shows a whole stock market group.
 */
function usePolling(
  urn: string | undefined,
  hasQuotes: boolean,
  start: CreateAction,
  stop: CreateAction,
): Load {
  const dispatch = useDispatch();
  const isInSight = useSyncExternalStore(onSightChange, isAppInSight);
  const isOnline = useOnline();
  // Polling fetches as soon as it starts, so quotes refresh when the app returns to the foreground
  // or comes back online.
  const polled = isInSight && isOnline ? urn : undefined;
  useOnFocus(() => {
    if (!polled) return;
    const stopAction = stop(polled);
    const { type } = stopAction;
    users.set(type, (users.get(type) ?? 0) + 1);
    dispatch(start(polled));
    return () => {
      const others = (users.get(type) ?? 1) - 1;
      users.set(type, others);
      if (!others) dispatch(stopAction);
    };
  }, [polled]);
  const restart = () => {
    if (!polled) return;
    dispatch(stop(polled));
    dispatch(start(polled));
  };
  return useLoad(outcomeOfAction(useActionStatus(start(urn ?? ""))), hasQuotes, restart);
}

/** Polls the quotes of a stock market group. */
export const useGroupQuotePolling = (groupUrn: string | undefined, hasQuotes: boolean) =>
  usePolling(
    groupUrn,
    hasQuotes,
    actionStartFetchGroupIssueValues,
    actionStopFetchGroupIssueValues,
  );

/** Polls the quote of one security. */
export const useIssueQuotePolling = (issueUrn: string | undefined, hasQuote: boolean) =>
  usePolling(issueUrn, hasQuote, actionStartFetchIssueValue, actionStopFetchIssueValue);

const startWatchlist = (issueUrns: string) => actionStartFetchIssueValue(issueUrns, true);
const stopWatchlist = (issueUrns: string) => actionStopFetchIssueValue(issueUrns, true);

/** Polls the quotes of the followed securities, whose URNs are joined by commas. */
export const useWatchlistQuotePolling = (issueUrns: string, hasQuotes: boolean) =>
  usePolling(issueUrns, hasQuotes, startWatchlist, stopWatchlist);
