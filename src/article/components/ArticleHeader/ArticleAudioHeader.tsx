import { StyleSheet, View } from "react-native";
import type { PodcastClip } from "@/content/model/Podcast";
import { CachedImage } from "@/design/components/CachedImage/CachedImage";
import { Metrics } from "@/design/metrics";
import { Colors } from "@/design/theme/colors";
import { Picture } from "@/platform/picture";

const IMAGE_WIDTH = Metrics.safeTabletWidth;
const IMAGE_AUDIO_HEIGHT = IMAGE_WIDTH * 0.85;
const INNER_IMAGE_AUDIO = (IMAGE_WIDTH - Metrics.margins.xlarge) * 0.59;
const BLUR = 10;

/** The artwork of an article to listen to. The button to play it comes with the player. */
export function ArticleAudioHeader({ clip }: { clip: PodcastClip }) {
  return (
    <View style={styles.backdrop}>
      <View style={styles.blurred}>
        {clip.albumArtUri && <Picture source={clip.albumArtUri} alt="" blurRadius={BLUR} />}
      </View>
      <CachedImage
        source={clip.albumArtUri}
        alt={clip.title}
        width={INNER_IMAGE_AUDIO}
        height={INNER_IMAGE_AUDIO}
        disableFade
        style={styles.artwork}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  backdrop: {
    width: IMAGE_WIDTH,
    height: IMAGE_AUDIO_HEIGHT,
    alignItems: "center",
    overflow: "hidden",
  },
  // Its faded edges lie outside.
  blurred: { position: "absolute", inset: -3 * BLUR },
  artwork: {
    marginTop: 2 * Metrics.margins.large,
    backgroundColor: Colors.black,
    shadowColor: Colors.black,
    shadowOpacity: 0.5,
    shadowRadius: 12,
    shadowOffset: { width: 0, height: 4 },
    elevation: 8,
  },
});
