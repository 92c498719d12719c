import {
  type ParamListBase,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
} from "@react-navigation/native";
import { hasAddressBar } from "@/platform/browser/address";

export type SectionRouterOptions = TabRouterOptions & {
  /** Whether the reader is in the section already. */
  isInFront: () => boolean;
};

/**
 * Tabs whose first page lies below the others on the way back. A browser has only one step for
 * coming into a section at another page: there the way back leads out of it again, or the browser
 * would run out of steps before the app does.
 */
export function sectionRouter({ isInFront, ...options }: SectionRouterOptions) {
  const router = TabRouter(options);
  if (!hasAddressBar) return router;
  const shorten = (state: TabNavigationState<ParamListBase>) =>
    isInFront() ? state : { ...state, history: state.history.slice(-1) };
  const shortRouter: typeof router = {
    ...router,
    getInitialState: (given) => shorten(router.getInitialState(given)),
    getRehydratedState: (...given) => shorten(router.getRehydratedState(...given)),
    getStateForAction: (...given) => {
      const next = router.getStateForAction(...given);
      return next?.stale === false ? shorten(next) : next;
    },
  };
  return shortRouter;
}
