import { useFocusEffect } from "@react-navigation/native";
import { focusManager } from "@tanstack/react-query";
import { useCallback, useSyncExternalStore } from "react";
import { useDispatch } from "react-redux";
import type { Action } from "@/core/action";
import {
  actionStartFetchGroupIssueValues,
  actionStartFetchIssueValue,
  actionStopFetchGroupIssueValues,
  actionStopFetchIssueValue,
} from "../state/issueValues";

/** How many screens need each poller, by its stop action: only the last one to leave sends it. */
const users = new Map<string, number>();

const isAppInSight = () => focusManager.isFocused();
const onSightChange = (listener: () => void) => focusManager.subscribe(listener);

type CreateAction = (urn: string) => Action;

/** Gives what asks for the quotes at once, for a reader who does not want to wait. */
function usePolling(urn: string | undefined, start: CreateAction, stop: CreateAction) {
  const dispatch = useDispatch();
  const isInSight = useSyncExternalStore(onSightChange, isAppInSight);
  const poll = useCallback(() => {
    if (!urn || !isInSight) return;
    const stopAction = stop(urn);
    const { type } = stopAction;
    users.set(type, (users.get(type) ?? 0) + 1);
    dispatch(start(urn));
    return () => {
      const others = (users.get(type) ?? 1) - 1;
      users.set(type, others);
      if (!others) dispatch(stopAction);
    };
  }, [urn, isInSight, start, stop, dispatch]);
  useFocusEffect(poll);
  return () => {
    if (!urn) return;
    dispatch(stop(urn));
    dispatch(start(urn));
  };
}

/** Keeps the quotes of a stock market group fresh while the screen and the app are in sight. */
export const useGroupQuotePolling = (groupUrn?: string) =>
  usePolling(groupUrn, actionStartFetchGroupIssueValues, actionStopFetchGroupIssueValues);

/** The same for one issue, or for several whose URNs are joined by commas. */
export const useIssueQuotePolling = (issueUrns?: string) =>
  usePolling(issueUrns, actionStartFetchIssueValue, actionStopFetchIssueValue);

const startWatchlist = (issueUrns: string) => actionStartFetchIssueValue(issueUrns, true);
const stopWatchlist = (issueUrns: string) => actionStopFetchIssueValue(issueUrns, true);

/** The same for the issues that the reader follows: their quotes go into the watchlist. */
export const useWatchlistQuotePolling = (issueUrns?: string) =>
  usePolling(issueUrns, startWatchlist, stopWatchlist);
