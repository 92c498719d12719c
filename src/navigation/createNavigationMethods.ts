import { CommonActions, type NavigationAction, StackActions } from "@react-navigation/native";
import { fromRoot, type Place } from "./model/routes";

/** Creates the navigation methods that reach any screen, however it is nested. */
export const createNavigationMethods = (dispatch: (action: NavigationAction) => void) => ({
  /** Navigates to the screen, going back to it if it is already open. */
  navigate(...place: Place): void {
    const { name, params } = fromRoot(place);
    dispatch(CommonActions.navigate(name, params, { pop: true }));
  },

  /** Pushes the screen on top of the current one, even if it is already open. */
  push(...place: Place): void {
    const { name, params } = fromRoot(place);
    dispatch(StackActions.push(name, params));
  },

  /** Replaces the current screen with the given one. */
  replace(...place: Place): void {
    const { name, params } = fromRoot(place);
    dispatch(StackActions.replace(name, params));
  },
});
