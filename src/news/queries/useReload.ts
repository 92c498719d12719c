import { useEffect, useEffectEvent, useRef, useState } from "react";
import { useDispatch, useSelector } from "react-redux";
import {
  type ActionStatus,
  type HashedAction,
  isActionStatusError,
  isActionStatusSuccess,
} from "@/core/state/actionStatuses";
import { selectUserIsLoggedIn } from "@/core/state/user";
import { useActionStatus } from "@/core/useActionStatus";

/**
 * Pull-to-refresh for a list that a worker fetches into the store. The list is also reloaded when
 * the reader logs in or out, because a logout removes the stored articles.
 */
export function useReload(createAction: (reload?: boolean) => HashedAction) {
  const dispatch = useDispatch();
  const status = useActionStatus(createAction());

  // The reload is tracked in state, because it can fail or be reset before its status is rendered.
  const [reloaded, setReloaded] = useState<{ status?: ActionStatus }>();
  const hasEnded = isActionStatusSuccess(status) || isActionStatusError(status);
  if (reloaded && reloaded.status !== status && hasEnded) setReloaded(undefined);

  const reload = () => {
    setReloaded({ status });
    dispatch(createAction(true));
  };

  const isLoggedIn = useSelector(selectUserIsLoggedIn);
  const loadedFor = useRef(isLoggedIn);
  const onReaderChange = useEffectEvent(reload);
  useEffect(() => {
    if (loadedFor.current === isLoggedIn) return;
    loadedFor.current = isLoggedIn;
    onReaderChange();
  }, [isLoggedIn]);

  return { isReloading: Boolean(reloaded), reload };
}
