import { type RouteProp, useRoute } from "@react-navigation/native";
import { SnowplowPage } from "@/analytics/model/pages";
import { Screen } from "@/navigation/components/Screen/Screen";
import type { RootRoutes } from "@/navigation/model/routes";
import { usePageView } from "@/navigation/usePageView";
import { Playlist } from "./Playlist";

export function PodcastsPlaylistScreen() {
  const { mediaId, sponsored } = useRoute<RouteProp<RootRoutes, "Playlist">>().params;
  usePageView(SnowplowPage.PODCASTS_PLAYLIST);
  return (
    <Screen>
      <Playlist mediaId={mediaId} sponsored={sponsored} />
    </Screen>
  );
}
