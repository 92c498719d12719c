import { StyleSheet, View } from "react-native";
import { YoutubeIFrame } from "@/article/components/YoutubeIFrame/YoutubeIFrame";
import type { YouTubeVideo } from "@/content/model/article/Embedded";
import { Metrics } from "@/design/metrics";
import { MireloCaption } from "../MireloCaption/MireloCaption";
import { MireloFrame } from "./MireloFrame";

/** A video of the video site with its caption; the player keeps room below itself. */
export const MireloVideoParagraph = ({ video }: { video: YouTubeVideo }) => (
  <MireloFrame isWide style={styles.box}>
    <YoutubeIFrame video={video} />
    {video.caption && (
      <View style={styles.caption}>
        <MireloCaption html={video.caption} />
      </View>
    )}
  </MireloFrame>
);

const { large } = Metrics.margins;

const styles = StyleSheet.create({
  box: { marginBottom: 0 },
  caption: { marginTop: -large, marginBottom: large },
});
