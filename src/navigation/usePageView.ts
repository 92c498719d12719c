import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffectEvent } from "react";
import { useDispatch } from "react-redux";
import type { SnowplowPage } from "@/analytics/model/pages";
import { actionTrackPageView, type PageViewOptions } from "@/analytics/state/trackingActions";

/** Reports the page each time the reader comes to it, and when it shows something else. */
export function usePageView(page: SnowplowPage | undefined, options?: PageViewOptions): void {
  const dispatch = useDispatch();
  const report = useEffectEvent(() => {
    dispatch(actionTrackPageView(page, options));
  });
  const view = JSON.stringify([page, options]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each view is reported anew
  useFocusEffect(useCallback(() => report(), [view]));
}
