import { StyleSheet, View } from "react-native";
import type { PodcastClip } from "@/content/model/media/Podcast";
import { CachedImage } from "@/design/components/CachedImage/CachedImage";
import { Icon } from "@/design/components/Icon/Icon";
import { RetryingPicture } from "@/design/components/RetryingImage/RetryingImage";
import { Metrics } from "@/design/metrics";
import { Colors } from "@/design/theme/colors";
import { Icons } from "@/design/theme/icons";
import { useTheme } from "@/design/theme/useTheme";
import { TrackPlayerButton } from "@/media/components/TrackPlayerButton/TrackPlayerButton";
import { usePlayControl } from "@/media/usePlayControl";

const IMAGE_WIDTH = Metrics.safeTabletWidth;
const IMAGE_AUDIO_HEIGHT = IMAGE_WIDTH * 0.85;
const INNER_IMAGE_AUDIO = (IMAGE_WIDTH - Metrics.margins.xlarge) * 0.59;
const BLUR = 10;
const PLATE_RADIUS = 45;
const CORNER = 8;

/** The header of an audio article, with its artwork and a play button. */
export function ArticleAudioHeader({ clip }: { clip: PodcastClip }) {
  return (
    <View style={styles.header}>
      <View style={styles.backdrop}>
        <View style={styles.blurred}>
          {clip.albumArtUri && (
            <RetryingPicture source={clip.albumArtUri} alt="" blurRadius={BLUR} />
          )}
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
      <Plate clip={clip} />
    </View>
  );
}

/** An audio article's play button, which half overlaps the cover image. */
function Plate({ clip }: { clip: PodcastClip }) {
  const { screen, primaryUiElement, primaryBorderPause, primaryBorderPlay } =
    useTheme().mainTheme.colors;
  const { control, icon, name, press } = usePlayControl(clip);
  const isPlaying = control === "pause";
  const borderColor = isPlaying ? primaryBorderPause : primaryBorderPlay;
  return (
    <View style={styles.place}>
      <Icon name={Icons.RoundedCorner} size={CORNER} color={screen} style={styles.left} />
      <View style={[styles.plate, { backgroundColor: screen }]}>
        <TrackPlayerButton
          size={74}
          name={name}
          iconName={icon}
          iconSize={29}
          iconColor={isPlaying ? Colors.white : primaryUiElement}
          iconStyle={control === "play" && styles.play}
          backgroundColor={isPlaying ? primaryUiElement : Colors.white}
          buttonStyle={[styles.button, { borderColor }]}
          onPress={press}
        />
      </View>
      <Icon name={Icons.RoundedCorner} size={CORNER} color={screen} style={styles.right} />
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: "center" },
  place: { flexDirection: "row", marginTop: -PLATE_RADIUS },
  plate: { padding: 8, borderRadius: PLATE_RADIUS },
  button: { borderWidth: 2 },
  play: { marginLeft: 6 },
  left: { marginTop: PLATE_RADIUS - CORNER },
  right: { marginTop: PLATE_RADIUS - CORNER, transform: [{ scaleX: -1 }] },
  backdrop: {
    width: IMAGE_WIDTH,
    height: IMAGE_AUDIO_HEIGHT,
    alignItems: "center",
    overflow: "hidden",
  },
  // An audio article's blurred background image is oversized, so that its faded edges are clipped.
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
