import { useState } from "react";
import { useDispatch } from "react-redux";
import { useOnReset } from "@/core/load/useOnReset";
import {
  type ActionStatus,
  type HashedAction,
  isActionStatusError,
  isActionStatusSuccess,
} from "@/core/state/actionStatuses";
import { useActionStatus } from "@/core/useActionStatus";

/**
 * Provides pull-to-refresh for a list that a saga fetches into the Redux store. The list is also
 * reloaded when the reader logs in or out, because a logout removes the stored articles.
 */
export function useReload(createAction: (reload?: boolean) => HashedAction) {
  const dispatch = useDispatch();
  const status = useActionStatus(createAction());

  // React state tracks whether a pull-to-refresh is running. The request's status in Redux is not
  // enough, because a request can fail or be reset before React renders it as running.
  const [reloaded, setReloaded] = useState<{ status?: ActionStatus }>();
  const hasEnded = isActionStatusSuccess(status) || isActionStatusError(status);
  if (reloaded && reloaded.status !== status && hasEnded) setReloaded(undefined);

  const reload = () => {
    setReloaded({ status });
    dispatch(createAction(true));
  };

  useOnReset(createAction(), reload);

  return { isReloading: Boolean(reloaded), reload };
}
