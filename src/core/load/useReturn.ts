import { NavigationContext } from "@react-navigation/native";
import { use, useEffect, useEffectEvent, useRef } from "react";
import { useDispatch } from "react-redux";
import { isFromBeforeReturn } from "../appReturn";
import { type HashedAction, isActionStatusSuccess } from "../state/actionStatuses";
import { useNewStatus } from "../useNewStatus";
import { isInSight } from "./isInSight";
import { onReturn } from "./onReturn";

/**
 * Fetches what a saga has brought to the screen again when the reader comes back to the app, as
 * queries do by default. What was not in front then is fetched when `isInFront` becomes true.
 */
export function useReturn(action: HashedAction, isInFront = true): void {
  const dispatch = useDispatch();
  const navigation = use(NavigationContext);
  const status = useNewStatus(action);
  const refreshed = useRef(status);
  const refresh = useEffectEvent(() => {
    if (!isInSight(navigation) || refreshed.current === status) return;
    if (!status || !isActionStatusSuccess(status) || !isFromBeforeReturn(status.setAt)) return;
    refreshed.current = status;
    dispatch({ ...action, reload: true });
  });
  useEffect(() => {
    if (!isInFront) return;
    refresh();
    return onReturn(() => refresh());
  }, [isInFront]);
}
