import { useFocusEffect, useRoute } from "@react-navigation/native";
import { useCallback, useState } from "react";
import { useDispatch } from "react-redux";
import { SnowplowPage } from "@/analytics/model/pages";
import { actionTrackPageView } from "@/analytics/state/trackingActions";

/** Reports each visit to a watchlist, with the way that led to it first. */
export function useWatchlistPageView(): void {
  const dispatch = useDispatch();
  const params = useRoute().params as { transitionType?: string } | undefined;
  const [transitionType] = useState(params?.transitionType);
  useFocusEffect(
    useCallback(() => {
      dispatch(actionTrackPageView(SnowplowPage.PROFILE_SELECTION, { transitionType }));
    }, [dispatch, transitionType]),
  );
}
