import { type RouteProp, useRoute } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { isIos } from "@/core/config/buildConfig";
import { isTablet } from "@/design/device";
import { useTheme } from "@/design/theme/useTheme";
import type { RootRoutes } from "@/navigation/model/routes";
import { useNavigation } from "@/navigation/useNavigation";
import { ListStart } from "../../components/EpisodeList/ListStart";
import { MediaService } from "../../MediaService";
import { useNowPlaying } from "../../playback";
import { useMorningPodcast, useRecentEpisodes } from "../../queries/episodes";
import { CloseButton } from "./CloseButton";
import { FullPlayer } from "./FullPlayer";

/** Starts the episode that a link names, once, unless it plays already. */
function useStart(mediaId?: string) {
  const loaded = useNowPlaying()?.mediaId;
  const recent = useRecentEpisodes(Boolean(mediaId));
  const named = recent.data?.find((episode) => episode.mediaId === mediaId);
  const isStarted = useRef(false);
  useEffect(() => {
    if (!named || isStarted.current) return;
    isStarted.current = true;
    if (loaded !== named.mediaId) MediaService.playClip(named);
  }, [named, loaded]);
  return recent;
}

/** The whole player: of the episode that is loaded, or else of this morning's. */
export function TrackPlayerScreen() {
  const mediaId = useRoute<RouteProp<RootRoutes, "TrackPlayer">>().params?.mediaId;
  const navigation = useNavigation();
  const { background } = useTheme().mainTheme.colors;
  const { top } = useSafeAreaInsets();
  const recent = useStart(mediaId);
  const morning = useMorningPodcast();
  const loaded = useNowPlaying();
  const episode = loaded ?? (mediaId ? undefined : morning.data);
  const { error, isPaused, refetch, data } = mediaId ? recent : morning;

  // The sheet of a phone begins below the status bar by itself.
  const paddingTop = isIos() && !isTablet() ? 0 : top;
  return (
    <View style={[styles.fill, { backgroundColor: background, paddingTop }]}>
      {/* First in the order of the keyboard. */}
      <CloseButton onPress={() => navigation.goBack()} />
      {episode ? (
        <FullPlayer key={episode.mediaId} episode={episode} />
      ) : (
        <ListStart error={error} isPaused={isPaused} isMissing={Boolean(data)} onRetry={refetch} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
