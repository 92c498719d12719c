import { useSelector } from "react-redux";
import {
  type ActionStatus,
  type ActionStatusesState,
  getActionStatus,
  type HashedAction,
  selectActionIsRunning,
} from "./state/actionStatuses";

type State = { actionStatuses: ActionStatusesState };

/** Returns the status of an action, or undefined before it first ran. */
export const useActionStatus = (action: HashedAction): ActionStatus | undefined =>
  useSelector((state: State) => getActionStatus(state, action));

/** Whether at least one of the actions runs. */
export const useIsRunning = (...actions: readonly HashedAction[]): boolean =>
  useSelector((state: State) => selectActionIsRunning(state, actions));
