import { useEffect, useEffectEvent, useRef } from "react";
import { useIssueValues } from "./useIssueValues";

/** The quotes of a list of issues that can change, joined by commas: another one is asked for at once. */
export function useIssueListValues(key: string, issueUrns: string | undefined, live: boolean) {
  const quotes = useIssueValues(key, issueUrns, live);
  const asked = useRef(issueUrns);
  const refresh = useEffectEvent(quotes.refetch);
  useEffect(() => {
    // The first list is asked for by itself.
    if (asked.current && asked.current !== issueUrns) refresh();
    asked.current = issueUrns;
  }, [issueUrns]);
  return quotes;
}
