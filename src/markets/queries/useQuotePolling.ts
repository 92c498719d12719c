import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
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

type CreateAction = (urn: string) => Action;

function usePolling(urn: string | undefined, start: CreateAction, stop: CreateAction): void {
  const dispatch = useDispatch();
  const poll = useCallback(() => {
    if (!urn) return;
    const stopAction = stop(urn);
    const { type } = stopAction;
    users.set(type, (users.get(type) ?? 0) + 1);
    dispatch(start(urn));
    return () => {
      const others = (users.get(type) ?? 1) - 1;
      users.set(type, others);
      if (!others) dispatch(stopAction);
    };
  }, [urn, start, stop, dispatch]);
  useFocusEffect(poll);
}

/** Keeps the quotes of a stock market group fresh while the screen has the focus. */
export const useGroupQuotePolling = (groupUrn?: string): void =>
  usePolling(groupUrn, actionStartFetchGroupIssueValues, actionStopFetchGroupIssueValues);

/** The same for one issue, or for several whose URNs are joined by commas. */
export const useIssueQuotePolling = (issueUrns?: string): void =>
  usePolling(issueUrns, actionStartFetchIssueValue, actionStopFetchIssueValue);

const startWatchlist = (issueUrns: string) => actionStartFetchIssueValue(issueUrns, true);
const stopWatchlist = (issueUrns: string) => actionStopFetchIssueValue(issueUrns, true);

/** The same for the issues that the reader follows: their quotes go into the watchlist. */
export const useWatchlistQuotePolling = (issueUrns?: string): void =>
  usePolling(issueUrns, startWatchlist, stopWatchlist);
