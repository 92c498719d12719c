import {
  CommonActions,
  type NavigationContainerRef,
  type NavigationState,
  type PartialState,
  StackActions,
} from "@react-navigation/native";
import { isAndroid } from "@/core/config/buildConfig";
import { isTablet } from "@/design/device";
import { overlays } from "@/platform/views/overlay/openOverlays";
import { createNavigationMethods } from "./createNavigationMethods";
import type { Place, RootRoutes } from "./model/routes";

type Container = Pick<
  NavigationContainerRef<RootRoutes>,
  "dispatch" | "isReady" | "canGoBack" | "goBack" | "getRootState"
>;

let container: Container | undefined;

const whenReady = (move: (ready: Container) => void) => {
  if (container?.isReady()) move(container);
};

const methods = createNavigationMethods((action) => whenReady((ready) => ready.dispatch(action)));

/**
 * Opens screens from anywhere, and does nothing until the navigator is mounted. A component that
 * goes back or changes its own screen takes `useNavigation`.
 */
export const NavigationService = {
  ...methods,

  /**
   * Replaces the current screen. The home screen is never replaced, because that would lose the
   * state of all tabs; the new screen opens on top of it instead.
   */
  replace(...place: Place): void {
    const state = container?.getRootState();
    const isHome = state?.routes[state.index].name === "Home";
    methods[isHome ? "navigate" : "replace"](...place);
  },

  setTopLevelNavigator(next?: Container | null): void {
    container = next ?? undefined;
  },

  /**
   * Replaces the current screen with an animated transition. On iOS this is done by popping the
   * current screen and then navigating to the new one.
   */
  replaceWithAnimation(...place: Place): void {
    if (isAndroid()) {
      NavigationService.replace(...place);
    } else {
      whenReady((ready) => ready.dispatch(StackActions.pop()));
      setTimeout(() => methods.navigate(...place), 0);
    }
  },

  /** Closes all screens and returns to the first tab, which differs between phones and tablets. */
  reset(): void {
    const tab = { name: isTablet() ? "Newspaper" : "News" };
    const bottom = { name: "Bottom", state: { routes: [tab] } };
    const home = { name: "Home", state: { routes: [bottom] } };
    const state: PartialState<NavigationState> = { index: 0, routes: [home] };
    overlays
      .closeAll()
      .then(() => whenReady((ready) => ready.dispatch(CommonActions.reset(state))));
  },
};
