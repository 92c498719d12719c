import { useRoute } from "@react-navigation/native";
import { useEffect } from "react";
import { useDispatch } from "react-redux";
import type { SnowplowPage } from "@/analytics/model/pages";
import { SnowplowActions } from "@/analytics/model/vocabulary";
import { actionTrackPageView, type PageViewOptions } from "@/analytics/state/trackingActions";
import { useOnFocus } from "@/design/hooks/useOnFocus";
import { takeTabPress } from "./tabPresses";

/** Reports a page view each time the screen gains focus, and when its content changes. */
export function usePageView(page: SnowplowPage | undefined, options?: PageViewOptions): void {
  const dispatch = useDispatch();
  useOnFocus(() => {
    dispatch(actionTrackPageView(page, options));
  }, [JSON.stringify([page, options])]);
}

/** Reports a page view once, when the screen mounts. */
export function useOpeningView(page: SnowplowPage, options?: PageViewOptions): void {
  const dispatch = useDispatch();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page view is sent only on mount.
  useEffect(() => {
    dispatch(actionTrackPageView(page, options));
  }, []);
}

/**
 * Reports a page view to analytics each time a tab's page gains focus, including whether the reader
 * got there by pressing the tab.
 */
export function useTabView(page: SnowplowPage, assetUrn?: string): void {
  const dispatch = useDispatch();
  const { key } = useRoute();
  useOnFocus(() => {
    const transitionType = takeTabPress(key) ? SnowplowActions.CLICK : undefined;
    dispatch(actionTrackPageView(page, { assetUrn, transitionType }));
  }, [key, page, assetUrn]);
}
