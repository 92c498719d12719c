import { StyleSheet, View } from "react-native";
import { YoutubeIFrame } from "@/article/components/YoutubeIFrame/YoutubeIFrame";
import type { YouTubeVideo } from "@/content/model/article/Embedded";
import { MireloText } from "@/design/components/MireloText/MireloText";
import { Metrics } from "@/design/metrics";
import { MireloFontClass } from "@/design/theme/MireloFontClass";
import { captionStyle } from "../MireloCaption/MireloCaption";
import { MireloFrame } from "./MireloFrame";

/** A YouTube video with its caption. The caption is pulled up into the player's bottom margin. */
export const MireloVideoParagraph = ({ video }: { video: YouTubeVideo }) => (
  <MireloFrame isWide style={styles.box}>
    <YoutubeIFrame video={video} />
    {video.caption && (
      <View style={styles.caption}>
        <MireloText fontClass={MireloFontClass.Italic5} style={captionStyle}>
          {video.caption}
        </MireloText>
      </View>
    )}
  </MireloFrame>
);

const { large } = Metrics.margins;

const styles = StyleSheet.create({
  box: { marginBottom: 0 },
  caption: { marginTop: -large, marginBottom: large },
});
