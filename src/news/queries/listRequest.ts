import { useCallback, useEffect, useEffectEvent, useRef, useState } from "react";
import { useDispatch, useSelector } from "react-redux";
import { onRetryTime } from "@/core/http/retryFailures";
import {
  type ActionStatus,
  type HashedAction,
  isActionStatusRunning,
  transformActionStatusToActionState,
} from "@/core/state/actionStatuses";
import { selectUserIsLoggedIn } from "@/core/state/user";
import { useActionStatus } from "@/core/useActionStatus";
import { useOnReturn } from "@/core/useOnReturn";

/**
 * A list that a worker fetches into the store. What has failed is asked for again now and then, and
 * when the network or the reader is back. All is loaded anew for another reader: a logout leaves no
 * article behind.
 */
export function useListRequest(createAction: (reload?: boolean) => HashedAction) {
  const dispatch = useDispatch();
  const known = useActionStatus(createAction());
  // While the list is asked for again unseen, its failure stays on the screen.
  const [failure, setFailure] = useState<ActionStatus>();
  const status = failure && isActionStatusRunning(known) ? failure : known;
  if (failure && status !== failure) setFailure(undefined);
  const { isRunning, isSuccess, isError, isOffline } = transformActionStatusToActionState(status);

  // The status alone would not do: a reload can fail, or be forgotten, before it shows there.
  const [reloaded, setReloaded] = useState<{ status?: ActionStatus }>();
  if (reloaded && reloaded.status !== status && (isSuccess || isError)) setReloaded(undefined);

  const fetch = useCallback(() => {
    setFailure(undefined);
    dispatch(createAction());
  }, [dispatch, createAction]);
  const reload = () => {
    setReloaded({ status });
    dispatch(createAction(true));
  };

  useOnReturn(() => {
    if (isError) fetch();
  });
  const retryUnseen = useEffectEvent(() => {
    setFailure(status);
    dispatch(createAction());
  });
  useEffect(() => (isError ? onRetryTime(() => retryUnseen()) : undefined), [isError]);

  const isLoggedIn = useSelector(selectUserIsLoggedIn);
  const loadedFor = useRef(isLoggedIn);
  const onReaderChange = useEffectEvent(reload);
  useEffect(() => {
    if (loadedFor.current === isLoggedIn) return;
    loadedFor.current = isLoggedIn;
    onReaderChange();
  }, [isLoggedIn]);

  return {
    isRunning,
    isSuccess,
    isError,
    isOffline,
    isReloading: Boolean(reloaded),
    fetch,
    reload,
  };
}
