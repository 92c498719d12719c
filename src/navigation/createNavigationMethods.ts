import { CommonActions, type NavigationAction, StackActions } from "@react-navigation/native";
import { fromRoot, type Place } from "./model/routes";

/** Creates the navigation methods that reach any screen, however it is nested. */
export const createNavigationMethods = (dispatch: (action: NavigationAction) => void) => ({
  /** Navigates to a screen. If that screen is already in the stack, pops back to it. */
  navigate(...place: Place): void {
    const { name, params } = fromRoot(place);
    dispatch(CommonActions.navigate(name, params, { pop: true }));
  },

  /**
   * Pushes the given screen onto the navigation stack, even if that screen is already in the stack.
   */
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
