import { useCallback } from "react";
import { useStore } from "react-redux";
import {
  type ActionStatusesState,
  getActionStatus,
  type HashedAction,
  isActionStatusError,
} from "@/core/state/actionStatuses";
import { useRefreshOnFocus } from "./useRefreshOnFocus";

/** Asks again for what has failed when the reader comes back to the screen. */
export function useRetryOnFocus(createAction: () => HashedAction, disabled = false): void {
  const store = useStore<{ actionStatuses: ActionStatusesState }>();
  const retry = useCallback(() => {
    const action = createAction();
    if (isActionStatusError(getActionStatus(store.getState(), action))) store.dispatch(action);
  }, [store, createAction]);
  useRefreshOnFocus(retry, disabled);
}
