import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { CachedImage } from "@/design/components/CachedImage/CachedImage";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { PodcastTestIds } from "@/design/testIds/podcast";
import { FontClass } from "@/design/theme/FontClass";
import { Ticker } from "../Ticker/Ticker";

const { miniPlayer, fullPlayer } = PodcastTestIds;

type TrackPlayerInfoProps = {
  title?: string;
  /** The name of the podcast programme that the episode belongs to. */
  artist?: string;
  /** An error message to show instead of the programme's name. */
  failure?: string;
  style?: StyleProp<ViewStyle>;
} & ({ large?: false } | { large: true; imageSize: number; artwork?: string });

/** Shows an episode's programme and title. The large variant adds the artwork. */
export function TrackPlayerInfo(props: TrackPlayerInfoProps) {
  const { title, artist, failure, style } = props;
  if (props.large) {
    const { imageSize, artwork } = props;
    return (
      <View style={[styles.large, style]}>
        <StyledText
          fontClass={FontClass.UiLabel3}
          selectable={false}
          style={styles.artist}
          testID={fullPlayer.artist}
        >
          {artist}
        </StyledText>
        <View
          style={[styles.artwork, { width: imageSize, height: imageSize }]}
          testID={fullPlayer.image}
        >
          {artwork && (
            <CachedImage
              source={artwork}
              width={imageSize}
              height={imageSize}
              style={styles.picture}
            />
          )}
        </View>
        <View style={styles.title}>
          <Ticker
            role="heading"
            aria-level={1}
            fontClass={FontClass.ContentPodcastTitle}
            style={styles.centred}
            testID={fullPlayer.title}
          >
            {title}
          </Ticker>
        </View>
      </View>
    );
  }
  const above = failure ?? artist;
  return (
    <View style={[styles.small, style]}>
      {above && (
        <StyledText
          fontClass={FontClass.UiLabel4}
          role={failure ? "alert" : undefined}
          selectable={false}
          numberOfLines={1}
          testID={miniPlayer.artist}
        >
          {above}
        </StyledText>
      )}
      <Ticker
        numberOfLines={1}
        fontClass={FontClass.ContentPodcastTitle2}
        testID={miniPlayer.title}
      >
        {title}
      </Ticker>
    </View>
  );
}

const styles = StyleSheet.create({
  large: { alignItems: "center" },
  artist: { textTransform: "uppercase", textAlign: "center", marginBottom: Metrics.baseMargin },
  artwork: { marginBottom: 25 },
  picture: { borderRadius: 5 },
  title: { maxWidth: "100%" },
  centred: { textAlign: "center" },
  small: { flexGrow: 1, justifyContent: "center", padding: Metrics.margins.xsmall },
});
