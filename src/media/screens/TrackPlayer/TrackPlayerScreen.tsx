import { type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { isIos } from "@/core/config/buildConfig";
import { useQueryLoad } from "@/core/load/useLoad";
import { LoadStatus } from "@/design/components/errors/LoadStatus";
import { isTablet } from "@/design/device";
import { useTheme } from "@/design/theme/useTheme";
import type { RootRoutes } from "@/navigation/model/routes";
import { answeringKeys } from "@/platform/browser/keyboard";
import { MediaService } from "../../MediaService";
import { useNowPlaying } from "../../playback";
import { useEpisode, useMorningPodcast } from "../../queries/episodes";
import { CloseButton } from "./CloseButton";
import { FullPlayer } from "./FullPlayer";

/**
 * Renders the full podcast player for the episode that a deep link names, or else for the loaded
 * episode, or else for today's morning podcast.
 */
export function TrackPlayerScreen() {
  const mediaId = useRoute<RouteProp<RootRoutes, "TrackPlayer">>().params?.mediaId;
  const navigation = useNavigation();
  const { background, trackPlayerFullBackground } = useTheme().mainTheme.colors;
  const { top } = useSafeAreaInsets();
  const loaded = useNowPlaying();
  // A deep link starts its episode only once. After that, the screen shows whichever episode plays.
  const [startedId, setStartedId] = useState<string>();
  const isSought = Boolean(mediaId) && mediaId !== startedId;
  if (isSought && mediaId === loaded?.mediaId) setStartedId(mediaId);
  const linked = useEpisode(isSought ? mediaId : undefined);
  const morning = useMorningPodcast();
  const episode = isSought ? linked.data : (loaded ?? morning.data);
  const load = useQueryLoad(isSought ? linked : morning, Boolean(episode));

  const foundId = linked.data?.mediaId;
  useEffect(() => {
    if (foundId) MediaService.playFromMediaId(foundId);
  }, [foundId]);

  // An iPhone shows the podcast player as a modal sheet below the status bar, so it needs no top
  // padding.
  const paddingTop = isIos() && !isTablet() ? 0 : top;
  return (
    <View
      {...answeringKeys({ Escape: navigation.goBack })}
      style={[styles.fill, { backgroundColor: background, paddingTop }]}
    >
      {/* The close button is positioned absolutely and would ignore the screen's padding, so
          this inner view keeps it inside the padded area. */}
      <View style={[styles.fill, { backgroundColor: trackPlayerFullBackground }]}>
        <CloseButton onPress={() => navigation.goBack()} />
        {episode ? (
          <FullPlayer key={episode.mediaId} episode={episode} />
        ) : (
          <LoadStatus load={load} />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ fill: { flex: 1 } });
