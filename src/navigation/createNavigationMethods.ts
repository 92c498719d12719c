import { CommonActions, type NavigationAction, StackActions } from "@react-navigation/native";
import { overlays, tabOverlays } from "@/platform/views/overlay/openOverlays";
import { fromRoot, type Place } from "./model/routes";

/**
 * Creates the navigation methods that reach any screen, however it is nested. Whatever would cover
 * that screen closes first.
 */
export const createNavigationMethods = (dispatch: (action: NavigationAction) => void) => {
  const open = async (
    place: Place,
    toAction: (name: string, params?: object) => NavigationAction,
  ) => {
    const { name, params } = fromRoot(place);
    if (overlays.count()) await overlays.closeAll();
    if (name === "Home" && tabOverlays.count()) await tabOverlays.closeAll();
    dispatch(toAction(name, params));
  };
  return {
    /** Navigates to a screen. If that screen is already in the stack, pops back to it. */
    navigate: (...place: Place): void =>
      void open(place, (name, params) => CommonActions.navigate(name, params, { pop: true })),

    /**
     * Pushes the given screen onto the navigation stack, even if that screen is already in the
     * stack.
     */
    push: (...place: Place): void => void open(place, StackActions.push),

    /** Replaces the current screen with the given one. */
    replace: (...place: Place): void => void open(place, StackActions.replace),
  };
};
