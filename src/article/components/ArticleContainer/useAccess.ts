import { useCallback, useState } from "react";
import { useDispatch, useSelector } from "react-redux";
import {
  type PaywallsState,
  paywallHasAccess,
  paywallHasAccessFetch,
} from "@/content/state/paywalls";
import { hasFailed, outcomeOfAction } from "@/core/load/loadState";
import { useLoad } from "@/core/load/useLoad";
import { useReturn } from "@/core/load/useReturn";
import { ActionStatusEnum } from "@/core/state/actionStatuses";
import { useActionStatus } from "@/core/useActionStatus";
import { useNewStatus } from "@/core/useNewStatus";
import { useAnswered } from "./useAnswered";

export type Access = ReturnType<typeof useAccess>;

/**
 * Checks whether the reader may read an article or blog, sending the gift link's token if any. The
 * check is repeated when the reader comes back to the app while the article is in front.
 */
export function useAccess(
  urn: string,
  accessToken: string | undefined,
  isInFront: boolean,
  isItemReady: boolean,
) {
  const dispatch = useDispatch();
  const hasAccess = useSelector((state: { paywalls: PaywallsState }) =>
    paywallHasAccess(state, urn),
  );
  const status = useActionStatus(paywallHasAccessFetch(urn))?.status;
  const outcome = outcomeOfAction(useNewStatus(paywallHasAccessFetch(urn)));
  const check = useCallback(() => {
    dispatch(paywallHasAccessFetch(urn, accessToken));
  }, [dispatch, urn, accessToken]);
  // Until the article or blog has loaded, a retry of its own request brings the check along.
  const load = useLoad(isItemReady ? outcome : "new", hasAccess === true, check);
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
