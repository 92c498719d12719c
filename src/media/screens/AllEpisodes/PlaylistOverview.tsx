import { StyleSheet, useWindowDimensions, View } from "react-native";
import { useQueryLoad } from "@/core/load/useLoad";
import { LoadStatus } from "@/design/components/errors/LoadStatus";
import { isTablet } from "@/design/device";
import { useRefreshByUser } from "@/design/hooks/useRefreshByUser";
import { PodcastTestIds } from "@/design/testIds/podcast";
import { i18n } from "@/design/texts/i18n";
import { uniqueKeys } from "@/design/uniqueKeys";
import { FeedList } from "@/teasers/components/FeedList/FeedList";
import { usePlaylists } from "../../queries/playlists";
import { GAP, gridOf } from "./gridOf";
import { PlaylistCell } from "./PlaylistCell";

const ids = PodcastTestIds.allEpisodes;

type PlaylistOverviewProps = {
  navigateToPlaylist: (mediaId: string, sponsored?: boolean) => void;
};

/** Shows the programmes as a grid of cover images. */
export function PlaylistOverview({ navigateToPlaylist }: PlaylistOverviewProps) {
  const query = usePlaylists();
  const { data = [], refetch } = query;
  const load = useQueryLoad(query, data.length > 0);
  const { isRefetchingByUser, refetchByUser } = useRefreshByUser(refetch);
  const { tile, columns } = gridOf(useWindowDimensions().width, isTablet());
  if (load.state !== "ready")
    return <LoadStatus load={load} emptyText={i18n.t("podcasts.noEpisodes")} />;

  const width = columns * tile + (columns - 1) * GAP;
  const keys = uniqueKeys(data, ({ mediaId }) => mediaId);
  return (
    <View style={styles.page} testID={ids.view}>
      <FeedList
        section="Podcasts"
        // All programmes are one row, as a turned tablet would mount them anew in other rows, and FeedList
        // could not find those that the reader saw.
        data={[data]}
        keyExtractor={() => "programmes"}
        renderItem={({ item: playlists }) => (
          <View style={styles.tiles}>
            {playlists.map((playlist, index) => (
              <PlaylistCell
                key={keys[index]}
                playlist={playlist}
                imageSize={tile}
                onPress={navigateToPlaylist}
                testID={ids.flatList + index}
              />
            ))}
          </View>
        )}
        contentContainerStyle={[styles.grid, { width }]}
        refreshing={isRefetchingByUser}
        onRefresh={refetchByUser}
        testID={ids.flatList}
      />
      <LoadStatus load={load} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: "hidden" },
  // FeedList measures its place from the start of the content, so a space above the tiles belongs to them.
  grid: { alignSelf: "center", paddingBottom: GAP },
  // Without the additional point, a rounded width could leave only one programme in a line.
  tiles: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: GAP,
    marginVertical: GAP,
    marginRight: -1,
  },
});
