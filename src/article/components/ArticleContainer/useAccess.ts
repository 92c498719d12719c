import { useCallback, useState } from "react";
import { useDispatch, useSelector, useStore } from "react-redux";
import {
  type PaywallsState,
  paywallHasAccess,
  paywallHasAccessFetch,
} from "@/content/state/paywalls";
import { hasFailed, outcomeOfAction } from "@/core/load/loadState";
import { useLoad } from "@/core/load/useLoad";
import { useReturn } from "@/core/load/useReturn";
import {
  ActionStatusEnum,
  type ActionStatusesState,
  selectActionIsRunning,
} from "@/core/state/actionStatuses";
import { useActionStatus } from "@/core/useActionStatus";
import { useNewStatus } from "@/core/useNewStatus";
import { useAnswered } from "./useAnswered";

export type Access = ReturnType<typeof useAccess>;

/**
 * Checks whether the reader may read an article or blog, sending the gift link's token if any. The
 * check is repeated when the reader comes back to the app while the article is in front.
 */
export function useAccess(urn: string, accessToken: string | undefined, isInFront: boolean) {
  const dispatch = useDispatch();
  const { getState } = useStore<{ actionStatuses: ActionStatusesState }>();
  const hasAccess = useSelector((state: { paywalls: PaywallsState }) =>
    paywallHasAccess(state, urn),
  );
  const status = useActionStatus(paywallHasAccessFetch(urn))?.status;
  const outcome = outcomeOfAction(useNewStatus(paywallHasAccessFetch(urn)));
  const check = useCallback(() => {
    dispatch(paywallHasAccessFetch(urn, accessToken));
  }, [dispatch, urn, accessToken]);
  const load = useLoad(outcome, hasAccess === true, () => {
    // The retry button of an article repeats the check both by itself and with all that has failed.
    const isRunning = selectActionIsRunning(getState(), [paywallHasAccessFetch(urn)]);
    if (!isRunning) check();
  });
  // The paywall itself asks again at every return, as the reader may just have subscribed.
  useReturn(paywallHasAccessFetch(urn, accessToken), isInFront && hasAccess !== false);

  const [isFirstCheck, setFirstCheck] = useState(true);
  if (isFirstCheck && (hasAccess !== undefined || hasFailed(outcome))) setFirstCheck(false);

  const isAnswered = useAnswered(outcome, hasAccess !== undefined);
  return {
    hasAccess,
    isFirstCheck,
    load,
    check,
    status: isAnswered ? ActionStatusEnum.SUCCESS : status,
    /** Whether the server has responded to a paywall access check since the article mounted. */
    isAnswered,
  };
}
