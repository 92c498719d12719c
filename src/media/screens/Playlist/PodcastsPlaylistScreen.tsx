import { type RouteProp, useFocusEffect, useRoute } from "@react-navigation/native";
import { useCallback } from "react";
import { useDispatch } from "react-redux";
import { SnowplowPage } from "@/analytics/model/pages";
import { actionTrackPageView } from "@/analytics/state/trackingActions";
import { Screen } from "@/navigation/components/Screen/Screen";
import type { RootRoutes } from "@/navigation/model/routes";
import { Playlist } from "./Playlist";

/** One programme. */
export function PodcastsPlaylistScreen() {
  const dispatch = useDispatch();
  const { mediaId, sponsored } = useRoute<RouteProp<RootRoutes, "Playlist">>().params;
  useFocusEffect(
    useCallback(() => {
      dispatch(actionTrackPageView(SnowplowPage.PODCASTS_PLAYLIST));
    }, [dispatch]),
  );
  return (
    <Screen>
      <Playlist mediaId={mediaId} sponsored={sponsored} />
    </Screen>
  );
}
