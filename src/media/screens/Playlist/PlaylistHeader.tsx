import { StyleSheet, View } from "react-native";
import type { PodcastPlaylist } from "@/content/model/media/Podcast";
import { CachedImage } from "@/design/components/CachedImage/CachedImage";
import { RetryingImage } from "@/design/components/RetryingImage/RetryingImage";
import { isTablet } from "@/design/device";
import { Metrics } from "@/design/metrics";
import { shadow } from "@/design/shadow";
import { PodcastTestIds } from "@/design/testIds/podcast";
import { ImageAssets } from "@/design/theme/images";
import { useTheme } from "@/design/theme/useTheme";
import { PlaylistDescription } from "./PlaylistDescription";

const ART = isTablet() ? 234 : 225;
const BAND = 136;
const WAVE = isTablet() ? 112 : 79;

/**
 * Renders a podcast programme's image on a background with a wavy edge, and its description below.
 */
export function PlaylistHeader({ playlist }: { playlist: PodcastPlaylist }) {
  const { inset1, grayToBlackBackground } = useTheme().mainTheme.colors;
  return (
    <View style={styles.header}>
      <View style={[styles.band, { backgroundColor: inset1 }]}>
        <RetryingImage
          source={ImageAssets.playlist}
          resizeMode="stretch"
          tintColor={grayToBlackBackground}
          style={styles.wave}
        />
      </View>
      <View style={styles.art}>
        <CachedImage
          source={playlist.albumArtUri}
          width={ART}
          height={ART}
          disableFade
          style={styles.picture}
          testID={PodcastTestIds.playlist.image}
        />
      </View>
      <PlaylistDescription title={playlist.title} description={playlist.description} />
    </View>
  );
}

const { baseMargin, card } = Metrics;

const styles = StyleSheet.create({
  header: { alignItems: "center", paddingTop: baseMargin },
  // The negative offset extends the header's background over the episode list's top margin.
  band: { position: "absolute", top: -baseMargin, left: 0, right: 0, height: BAND + baseMargin },
  wave: { position: "absolute", bottom: 0, width: "100%", height: WAVE },
  art: {
    ...shadow,
    shadowOffset: { width: 0, height: 4 },
    shadowOpacity: 0.15,
    shadowRadius: 12,
    borderRadius: card.borderRadius,
  },
  picture: { borderRadius: card.borderRadius },
});
