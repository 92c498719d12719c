import { useState } from "react";
import { useSelector, useStore } from "react-redux";
import {
  type ActionStatus,
  type ActionStatusesState,
  getActionStatus,
  type HashedAction,
} from "@/core/state/actionStatuses";

type State = { actionStatuses: ActionStatusesState };

/** How an action fares since the page was opened: how it once ended says nothing about now. */
export function useNewStatus(action: HashedAction): ActionStatus | undefined {
  const { getState } = useStore<State>();
  const [{ actionStatuses }] = useState(getState);
  return useSelector((state: State) => {
    const status = getActionStatus(state, action);
    return status === getActionStatus({ actionStatuses }, action) ? undefined : status;
  });
}
