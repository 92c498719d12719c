import { useSelector } from "react-redux";
import {
  type ActionStatus,
  type ActionStatusesState,
  getActionStatus,
  type HashedAction,
  selectActionIsRunning,
} from "./state/actionStatuses";

type State = { actionStatuses: ActionStatusesState };

/** Returns the request status of a Redux action, or undefined before its first dispatch. */
export const useActionStatus = (action: HashedAction): ActionStatus | undefined =>
  useSelector((state: State) => getActionStatus(state, action));

/** Returns whether the request of at least one of the given Redux actions is running. */
export const useIsRunning = (...actions: readonly HashedAction[]): boolean =>
  useSelector((state: State) => selectActionIsRunning(state, actions));
