import { useState } from "react";
import { useSelector, useStore } from "react-redux";
import {
  type PaywallsState,
  paywallHasAccess,
  paywallHasAccessFetch,
} from "@/content/state/paywalls";
import {
  type ActionStatus,
  type ActionStatusesState,
  getActionStatus,
  isActionStatusRunning,
} from "@/core/state/actionStatuses";

type State = { actionStatuses: ActionStatusesState; paywalls: PaywallsState };

/**
 * Whether the reader may read the article. An answer from before this page asked says nothing about
 * the reader of now, and a check may wait for a new token before it runs: until the page's own check
 * has ended, it counts as loading.
 */
export function useAccess(urn: string) {
  const { dispatch, getState } = useStore<State>();
  const selectStatus = (state: State) => getActionStatus(state, paywallHasAccessFetch(urn));
  const status = useSelector(selectStatus);
  const hasAccess = useSelector((state: State) => paywallHasAccess(state, urn));
  const [asked, setAsked] = useState<{ urn: string; before?: ActionStatus }>();

  const checkAccess = () => {
    setAsked({ urn, before: selectStatus(getState()) });
    dispatch(paywallHasAccessFetch(urn));
  };
  const isAnswered = asked?.urn === urn && status !== asked.before;
  const isAccessLoading = !isAnswered || isActionStatusRunning(status);
  return { hasAccess, isAccessLoading, accessStatus: status?.status, checkAccess };
}
