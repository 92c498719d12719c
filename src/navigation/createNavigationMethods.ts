import { CommonActions, type NavigationAction, StackActions } from "@react-navigation/native";
import { createOverlays, overlays } from "@/platform/views/overlay/openOverlays";
import { fromRoot, type Place } from "./model/routes";

/** What covers the tabs but no other screen: the open drawer. */
export const tabOverlays = createOverlays();

/**
 * Creates the navigation methods that reach any screen, however it is nested. Whatever would cover
 * that screen closes first.
 */
export const createNavigationMethods = (dispatch: (action: NavigationAction) => void) => {
  const open = (place: Place, toAction: (name: string, params?: object) => NavigationAction) => {
    const { name, params } = fromRoot(place);
    const isClosing = overlays.closeAll();
    const isDrawerClosing = name === "Home" && tabOverlays.closeAll();
    const go = () => dispatch(toAction(name, params));
    // In the browser, closing and opening in one step would replace the history entry of the page
    // below, and Back would skip that page.
    if (isClosing || isDrawerClosing) setTimeout(go);
    else go();
  };
  return {
    /** Navigates to a screen. If that screen is already in the stack, pops back to it. */
    navigate: (...place: Place): void =>
      open(place, (name, params) => CommonActions.navigate(name, params, { pop: true })),

    /**
     * Pushes the given screen onto the navigation stack, even if that screen is already in the
     * stack.
     */
    push: (...place: Place): void => open(place, StackActions.push),

    /** Replaces the current screen with the given one. */
    replace: (...place: Place): void => open(place, StackActions.replace),
  };
};
