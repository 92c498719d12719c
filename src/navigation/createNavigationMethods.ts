import { CommonActions, type NavigationAction, StackActions } from "@react-navigation/native";
import { fromRoot, type Place } from "./model/routes";

/** The ways to a place, wherever in the app it is. */
export const createNavigationMethods = (dispatch: (action: NavigationAction) => void) => ({
  /** Goes to the place, back to it where it is open already. */
  navigate(...place: Place): void {
    const { name, params } = fromRoot(place);
    dispatch(CommonActions.navigate(name, params, { pop: true }));
  },

  /** Opens it above the present screen, even if it is open already. */
  push(...place: Place): void {
    const { name, params } = fromRoot(place);
    dispatch(StackActions.push(name, params));
  },

  /** Opens it instead of the present screen. */
  replace(...place: Place): void {
    const { name, params } = fromRoot(place);
    dispatch(StackActions.replace(name, params));
  },
});
