import { useCallback, useState } from "react";
import { useDispatch, useSelector } from "react-redux";
import {
  type PaywallsState,
  paywallHasAccess,
  paywallHasAccessFetch,
} from "@/content/state/paywalls";
import { hasFailed, outcomeOfAction } from "@/core/load/loadState";
import { useLoad } from "@/core/load/useLoad";
import { ActionStatusEnum } from "@/core/state/actionStatuses";
import { useActionStatus } from "@/core/useActionStatus";
import { useNewStatus } from "./useNewStatus";

export type Access = ReturnType<typeof useAccess>;

/** Checks whether the reader may read an article or blog, sending the gift link's token if any. */
export function useAccess(urn: string, accessToken?: string) {
  const dispatch = useDispatch();
  const hasAccess = useSelector((state: { paywalls: PaywallsState }) =>
    paywallHasAccess(state, urn),
  );
  const status = useActionStatus(paywallHasAccessFetch(urn))?.status;
  const outcome = outcomeOfAction(useNewStatus(paywallHasAccessFetch(urn)));
  const check = useCallback(() => {
    dispatch(paywallHasAccessFetch(urn, accessToken));
  }, [dispatch, urn, accessToken]);
  const load = useLoad(outcome, hasAccess === true, check);

  const [isFirstCheck, setFirstCheck] = useState(true);
  if (isFirstCheck && (hasAccess !== undefined || hasFailed(outcome))) setFirstCheck(false);

  // Once the server has denied access to the article, the request status stays at SUCCESS during
  // later access checks. Analytics sends a page view each time the status becomes SUCCESS, so it
  // would otherwise count every recheck.
  const [wasRefused, setRefused] = useState(false);
  const isRefused = hasAccess === false && (wasRefused || outcome === "answered");
  if (isRefused !== wasRefused) setRefused(isRefused);

  return {
    hasAccess,
    isFirstCheck,
    load,
    check,
    status: isRefused ? ActionStatusEnum.SUCCESS : status,
    /** Whether the server has responded to a paywall access check since the article mounted. */
    isAnswered: isRefused || outcome === "answered",
  };
}
