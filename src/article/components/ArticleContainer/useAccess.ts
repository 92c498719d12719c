import { useEffect, useEffectEvent, useState } from "react";
import { useSelector, useStore } from "react-redux";
import {
  type PaywallsState,
  paywallHasAccess,
  paywallHasAccessFetch,
} from "@/content/state/paywalls";
import { selectReader } from "@/core/presentReader";
import {
  type ActionStatus,
  type ActionStatusesState,
  getActionStatus,
  isActionStatusRunning,
} from "@/core/state/actionStatuses";
import type { TokenState } from "@/core/state/token";

type State = { actionStatuses: ActionStatusesState; paywalls: PaywallsState; token: TokenState };
type Asked = { urn: string; reader: ReturnType<typeof selectReader>; before?: ActionStatus };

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
  const reader = useSelector(selectReader);
  const [asked, setAsked] = useState<Asked>();

  const checkAccess = () => {
    setAsked({ urn, reader, before: selectStatus(getState()) });
    dispatch(paywallHasAccessFetch(urn));
  };
  // A login or logout while the page is open: the answer was for somebody else.
  const askAgain = useEffectEvent(() => {
    if (asked?.urn === urn && asked.reader !== reader) checkAccess();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each reader asks for themselves.
  useEffect(() => askAgain(), [reader]);

  const isAnswered = asked?.urn === urn && asked.reader === reader && status !== asked.before;
  const isAccessLoading = !isAnswered || isActionStatusRunning(status);
  return { hasAccess, isAccessLoading, accessStatus: status?.status, checkAccess };
}
