import {
  type ParamListBase,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
} from "@react-navigation/native";
import { hasAddressBar } from "@/platform/browser/address";

export type SectionRouterOptions = TabRouterOptions & {
  /** Whether the section is already focused. */
  isInFront: () => boolean;
};

/**
 * A tab router in which Back returns to the section's first tab. In a browser, entering a section
 * at another tab adds only one history entry, so Back then leaves the section instead; this keeps
 * the app's history in step with the browser's.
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
