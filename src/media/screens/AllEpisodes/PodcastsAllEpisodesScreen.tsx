import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { useDispatch } from "react-redux";
import { SnowplowPage } from "@/analytics/model/pages";
import { actionTrackPageView } from "@/analytics/state/trackingActions";
import { useNavigation } from "@/navigation/useNavigation";
import { PlaylistOverview } from "./PlaylistOverview";

/** Every programme. */
export function PodcastsAllEpisodesScreen() {
  const dispatch = useDispatch();
  const navigation = useNavigation();
  useFocusEffect(
    useCallback(() => {
      dispatch(actionTrackPageView(SnowplowPage.PODCASTS_ALL_EPISODES));
    }, [dispatch]),
  );
  return (
    <PlaylistOverview
      navigateToPlaylist={(mediaId, sponsored) =>
        navigation.navigate("Playlist", { mediaId, sponsored })
      }
    />
  );
}
