import { SnowplowPage } from "@/analytics/model/pages";
import { useNavigation } from "@/navigation/useNavigation";
import { usePageView } from "@/navigation/usePageView";
import { PlaylistOverview } from "./PlaylistOverview";

export function PodcastsAllEpisodesScreen() {
  const navigation = useNavigation();
  usePageView(SnowplowPage.PODCASTS_ALL_EPISODES);
  return (
    <PlaylistOverview
      navigateToPlaylist={(mediaId, sponsored) =>
        navigation.navigate("Playlist", { mediaId, sponsored })
      }
    />
  );
}
