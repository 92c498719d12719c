import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { useDispatch } from "react-redux";
import type { Action } from "../../core/action";
import {
  actionStartFetchGroupIssueValues,
  actionStartFetchIssueValue,
  actionStopFetchGroupIssueValues,
  actionStopFetchIssueValue,
} from "../state/issueValues";

/** How many screens show the quotes of each URN: only the last one to leave stops the requests. */
const users = new Map<string, number>();

type CreateAction = (urn: string) => Action;

function usePolling(urn: string | undefined, start: CreateAction, stop: CreateAction): void {
  const dispatch = useDispatch();
  const poll = useCallback(() => {
    if (!urn) return;
    users.set(urn, (users.get(urn) ?? 0) + 1);
    dispatch(start(urn));
    return () => {
      const others = (users.get(urn) ?? 1) - 1;
      users.set(urn, others);
      if (others) return;
      users.delete(urn);
      dispatch(stop(urn));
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

/** The same for the issues that the reader follows: their quotes go into the watchlist. */
export const useWatchlistQuotePolling = (issueUrns?: string): void =>
  usePolling(issueUrns, startWatchlist, actionStopFetchIssueValue);
