import {
  CommonActions,
  type NavigationContainerRef,
  type NavigationState,
  type PartialState,
  StackActions,
} from "@react-navigation/native";
import { isAndroid } from "@/core/config/buildConfig";
import { isTablet } from "@/design/device";
import type { RootRoutes } from "./model/routes";

type Container = Pick<
  NavigationContainerRef<RootRoutes>,
  "dispatch" | "isReady" | "canGoBack" | "goBack" | "getRootState"
>;

let container: Container | undefined;

const whenReady = (move: (ready: Container) => void) => {
  if (container?.isReady()) move(container);
};

/** Moves the reader from code that is no screen. Does nothing before there is a navigator. */
export const NavigationService = {
  setTopLevelNavigator(next?: Container | null): void {
    container = next ?? undefined;
  },

  /** Goes to the route wherever it is, back to it where it is open already. */
  navigate(name: string, params?: object): void {
    whenReady((ready) => ready.dispatch(CommonActions.navigate(name, params, { pop: true })));
  },

  push(name: string, params?: object): void {
    whenReady((ready) => ready.dispatch(StackActions.push(name, params)));
  },

  replace(name: string, params?: object): void {
    whenReady((ready) => ready.dispatch(StackActions.replace(name, params)));
  },

  /** iOS animates a replaced screen only as a step back followed by a step forward. */
  replaceWithAnimation(name: string, params?: object): void {
    if (isAndroid()) {
      NavigationService.replace(name, params);
    } else {
      whenReady((ready) => ready.dispatch(StackActions.pop()));
      setTimeout(() => NavigationService.navigate(name, params), 0);
    }
  },

  /** Back to the first tab of the device, everything above it closed. */
  reset(): void {
    const tab = { name: isTablet() ? "Newspaper" : "News" };
    const bottom = { name: "Bottom", state: { routes: [tab] } };
    const home = { name: "Home", state: { routes: [bottom] } };
    const state: PartialState<NavigationState> = { index: 0, routes: [home] };
    whenReady((ready) => ready.dispatch(CommonActions.reset(state)));
  },
};
