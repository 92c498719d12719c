import { useScrollToTop } from "@react-navigation/native";
import type { UseQueryResult } from "@tanstack/react-query";
import { type ReactElement, useRef } from "react";
import { StyleSheet, View } from "react-native";
import type { PodcastClip, PodcastPlaylist } from "@/content/model/media/Podcast";
import { useOnline } from "@/core/useOnline";
import { List, type ListHandle } from "@/design/components/List/List";
import { OfflineMessageBox } from "@/design/components/OfflineMessageBox/OfflineMessageBox";
import { Metrics } from "@/design/metrics";
import type { IconName } from "@/design/theme/icons";
import { useTheme } from "@/design/theme/useTheme";
import { PodcastCell } from "../PodcastCell/PodcastCell";
import { ListStart } from "./ListStart";
import { useListRefresh } from "./useListRefresh";

type EpisodeListProps = {
  query: UseQueryResult<PodcastClip[]>;
  header?: ReactElement;
  /** The programme whose queue they are. */
  playlist?: PodcastPlaylist;
  icon?: IconName;
  ids: { view: string; flatList: string; row: string };
};

/** Episodes to play, newest first. */
export function EpisodeList({ query, header, playlist, icon, ids }: EpisodeListProps) {
  const { grayToBlackBackground: backgroundColor } = useTheme().mainTheme.colors;
  const list = useRef<ListHandle>(null);
  const isOnline = useOnline();
  const pull = useListRefresh(query);
  useScrollToTop(list);
  const { data, error, isPaused, refetch } = query;
  return (
    <View style={[styles.page, { backgroundColor }]} testID={ids.view}>
      {data ? (
        <List
          ref={list}
          data={data}
          keyExtractor={({ mediaId }) => mediaId}
          renderItem={({ item, index }) => (
            <PodcastCell
              podcast={item}
              playlist={playlist}
              icon={icon}
              containerStyle={styles.row}
              testID={ids.row + index}
            />
          )}
          ListHeaderComponent={header}
          contentContainerStyle={styles.content}
          style={{ backgroundColor }}
          {...pull}
          testID={ids.flatList}
        />
      ) : (
        <>
          {header}
          <ListStart error={error} isPaused={isPaused} onRetry={refetch} />
        </>
      )}
      {data && !isOnline && <OfflineMessageBox onRefresh={pull.onRefresh} />}
    </View>
  );
}

const { baseMargin, margins, safeTabletMargin } = Metrics;

const styles = StyleSheet.create({
  page: { flex: 1, overflow: "hidden" },
  content: { paddingVertical: margins.xsmall },
  row: { marginHorizontal: baseMargin + safeTabletMargin, marginVertical: margins.xsmall },
});
