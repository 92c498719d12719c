import { type RouteProp, useFocusEffect, useRoute } from "@react-navigation/native";
import { useCallback } from "react";
import { useDispatch } from "react-redux";
import { getNodeSnowplowPage } from "@/analytics/model/feedTracking";
import { actionTrackPageView } from "@/analytics/state/trackingActions";
import type { FeedParams } from "@/navigation/model/routes";
import { NewsNodefeed } from "./NewsNodefeed";

/** The latest of one section of the paper, or of one node in it. */
export function NewsNodefeedScreen() {
  const dispatch = useDispatch();
  const { section, node } = useRoute<RouteProp<Record<string, FeedParams>>>().params;
  useFocusEffect(
    useCallback(() => {
      dispatch(actionTrackPageView(getNodeSnowplowPage(section, node)));
    }, [dispatch, section, node]),
  );
  return <NewsNodefeed section={section} node={node} />;
}
