import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { useDispatch } from "react-redux";
import type { SnowplowPage } from "@/analytics/model/pages";
import { actionTrackPageView } from "@/analytics/state/trackingActions";
import { describePage } from "./model/feedTracking";

/** Reports the page each time the reader comes to it; a list of one category by its name. */
export function usePageView(page: SnowplowPage, category?: string): void {
  const dispatch = useDispatch();
  useFocusEffect(
    useCallback(() => {
      dispatch(actionTrackPageView(page, category ? describePage(page, category) : undefined));
    }, [dispatch, page, category]),
  );
}
