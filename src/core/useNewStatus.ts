import { useState } from "react";
import { useSelector, useStore } from "react-redux";
import {
  type ActionStatus,
  type ActionStatusesState,
  getActionStatus,
  type HashedAction,
} from "./state/actionStatuses";

type State = { actionStatuses: ActionStatusesState };

/**
 * Returns the request status of a Redux action, ignoring a status set before the component mounted.
 */
export function useNewStatus(action: HashedAction): ActionStatus | undefined {
  const { getState } = useStore<State>();
  const [{ actionStatuses }] = useState(getState);
  return useSelector((state: State) => {
    const status = getActionStatus(state, action);
    return status === getActionStatus({ actionStatuses }, action) ? undefined : status;
  });
}
