import { useIsFocused } from "@react-navigation/native";
import { StyleSheet, View } from "react-native";
import type { YouTubeVideo } from "@/content/model/article/Embedded";
import { Metrics } from "@/design/metrics";
import { navigateToUrl } from "@/navigation/links/urlRouting";
import { YouTubePlayer } from "@/platform/vendors/youTube";
import { LazyPlace } from "@/platform/views/lazyPlace";

const HEIGHT = (Metrics.safeTabletWidth * 9) / 16;

/** A YouTube video. Its player unmounts, and so stops, when the reader scrolls away or leaves. */
export function YoutubeIFrame({ video }: { video: YouTubeVideo }) {
  const isScreenFocused = useIsFocused();
  return (
    <View style={styles.box}>
      {isScreenFocused && (
        <LazyPlace ahead={1} height={HEIGHT} isFleeting>
          <YouTubePlayer
            key={video.code}
            videoId={video.code}
            start={video.startingPoint}
            title={video.caption || "YouTube"}
            height={HEIGHT}
            onLink={(address) => navigateToUrl(address)}
          />
        </LazyPlace>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { height: HEIGHT, marginBottom: Metrics.margins.large },
});
