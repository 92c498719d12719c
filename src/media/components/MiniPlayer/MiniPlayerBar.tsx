import { ActivityIndicator, StyleSheet, View } from "react-native";
import { useDispatch } from "react-redux";
import type { PodcastClip } from "@/content/model/media/Podcast";
import { CachedImage } from "@/design/components/CachedImage/CachedImage";
import { Icon } from "@/design/components/Icon/Icon";
import { Metrics } from "@/design/metrics";
import { PodcastTestIds } from "@/design/testIds/podcast";
import { spoken } from "@/design/texts/spoken";
import { Icons } from "@/design/theme/icons";
import { useTheme } from "@/design/theme/useTheme";
import { addressOf } from "@/navigation/links/screenAddresses";
import { NavigationService } from "@/navigation/navigationService";
import { Touchable } from "@/platform/views/touchable";
import { MediaService } from "../../MediaService";
import { actionSetMorningPodcastShow } from "../../state/podcast";
import { useMediaProgress } from "../../useMediaProgress";
import { usePlaybackFailure, usePlayControl } from "../../usePlayControl";
import { TrackPlayerInfo } from "../TrackPlayerInfo/TrackPlayerInfo";

const ids = PodcastTestIds.miniPlayer;
export const PodcastConstants = { ROW_HEIGHT: 60 };

export function MiniPlayerBar({ episode }: { episode: PodcastClip }) {
  const { trackPlayerMiniBackground, grayIcon } = useTheme().mainTheme.colors;
  const dispatch = useDispatch();
  const { control, icon, name, isLoading, press } = usePlayControl(episode);
  const failure = usePlaybackFailure();
  const { albumArtUri, subtitle, title } = episode;

  const close = () => {
    dispatch(actionSetMorningPodcastShow(false));
    MediaService.stop();
  };
  return (
    <View
      style={[styles.container, { backgroundColor: trackPlayerMiniBackground }]}
      testID={ids.view}
    >
      <View style={styles.row} testID={ids.image}>
        <CachedImage
          source={albumArtUri}
          width={PodcastConstants.ROW_HEIGHT}
          height={PodcastConstants.ROW_HEIGHT}
          style={styles.artwork}
        />
        <View style={styles.fill}>
          <MiniProgressBar />
          <View style={styles.row}>
            <Touchable
              role="button"
              href={addressOf("TrackPlayer", { mediaId: episode.mediaId })}
              onPress={() => NavigationService.navigate("TrackPlayer")}
              style={styles.fill}
            >
              <TrackPlayerInfo artist={subtitle} title={title} failure={failure} />
            </Touchable>
            <View style={styles.controls}>
              <Touchable
                role="button"
                aria-label={`${name}: ${title}`}
                aria-busy={isLoading}
                onPress={press}
                style={styles.control}
                testID={ids.playPauseButton}
              >
                {isLoading ? (
                  <ActivityIndicator size="small" color={grayIcon} aria-hidden />
                ) : (
                  <Icon name={icon} size={control === "retry" ? 24 : 16} color={grayIcon} />
                )}
              </Touchable>
              <Touchable
                role="button"
                aria-label={`${spoken("close")}: ${title}`}
                onPress={close}
                style={styles.control}
                testID={ids.closeButton}
              >
                <Icon name={Icons.CloseThin} size={24} color={grayIcon} />
              </Touchable>
            </View>
          </View>
        </View>
      </View>
    </View>
  );
}

/** Shows how much of the episode has been played. */
function MiniProgressBar() {
  const { primary } = useTheme().mainTheme.colors;
  const { position, duration } = useMediaProgress();
  const percentage = duration ? Math.round((position / duration) * 100) : 0;
  return <View style={[styles.heard, { width: `${percentage}%`, backgroundColor: primary }]} />;
}

const styles = StyleSheet.create({
  container: {
    minHeight: PodcastConstants.ROW_HEIGHT,
    shadowColor: "#000000",
    shadowOffset: { width: 0, height: -3 },
    shadowOpacity: 0.1,
    shadowRadius: 3,
    elevation: 7,
  },
  // With `flex: 1`, Yoga would keep the mini player at its minimum height and cut off large text.
  row: { flexGrow: 1, flexDirection: "row" },
  fill: { flex: 1, overflow: "hidden" },
  artwork: { alignSelf: "center" },
  heard: { height: 2 },
  controls: { flexDirection: "row", paddingRight: Metrics.margins.xsmall },
  control: {
    minWidth: 40,
    alignItems: "center",
    justifyContent: "center",
    paddingHorizontal: Metrics.margins.xsmall,
  },
});
