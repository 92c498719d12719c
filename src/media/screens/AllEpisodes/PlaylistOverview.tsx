import { StyleSheet, useWindowDimensions, View } from "react-native";
import { useOnline } from "@/core/useOnline";
import { OfflineMessageBox } from "@/design/components/OfflineMessageBox/OfflineMessageBox";
import { isTablet } from "@/design/device";
import { PodcastTestIds } from "@/design/testIds/podcast";
import { FeedList } from "@/teasers/components/FeedList/FeedList";
import { ListStart } from "../../components/EpisodeList/ListStart";
import { useListRefresh } from "../../components/EpisodeList/useListRefresh";
import { usePlaylists } from "../../queries/playlists";
import { GAP, gridOf } from "./gridOf";
import { PlaylistCell } from "./PlaylistCell";

const ids = PodcastTestIds.allEpisodes;

type PlaylistOverviewProps = {
  navigateToPlaylist: (mediaId: string, sponsored?: boolean) => void;
};

/** The programmes by their pictures. */
export function PlaylistOverview({ navigateToPlaylist }: PlaylistOverviewProps) {
  const query = usePlaylists();
  const pull = useListRefresh(query);
  const isOnline = useOnline();
  const { tile, columns } = gridOf(useWindowDimensions().width, isTablet());
  const { data, error, isPaused, refetch } = query;
  if (!data) return <ListStart error={error} isPaused={isPaused} onRetry={refetch} />;

  const width = columns * tile + (columns - 1) * GAP;
  return (
    <View style={styles.page} testID={ids.view}>
      <FeedList
        key={columns}
        section="Podcasts"
        data={data}
        numColumns={columns}
        keyExtractor={({ mediaId }) => mediaId}
        renderItem={({ item, index }) => (
          <PlaylistCell
            playlist={item}
            imageSize={tile}
            onPress={navigateToPlaylist}
            testID={ids.flatList + index}
          />
        )}
        columnWrapperStyle={styles.row}
        contentContainerStyle={[styles.grid, { width }]}
        {...pull}
        testID={ids.flatList}
      />
      {!isOnline && <OfflineMessageBox onRefresh={pull.onRefresh} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: "hidden" },
  grid: { alignSelf: "center", paddingVertical: GAP },
  row: { gap: GAP, marginBottom: GAP },
});
