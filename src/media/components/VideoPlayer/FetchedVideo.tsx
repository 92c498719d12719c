import { ActivityIndicator, StyleSheet } from "react-native";
import { useQueryLoad } from "@/core/load/useLoad";
import { LoadStatus } from "@/design/components/errors/LoadStatus";
import { spoken } from "@/design/texts/spoken";
import { Colors } from "@/design/theme/colors";
import { Screen } from "@/navigation/components/Screen/Screen";
import { useVideo } from "../../queries/video";
import { VideoFrame } from "./VideoFrame";
import { VideoPlayer } from "./VideoPlayer";

/** Fetches and plays a single video, and closes the screen when the video ends. */
export function FetchedVideo({ videoId }: { videoId: string }) {
  const query = useVideo(videoId);
  const load = useQueryLoad(query);
  const video = query.data;
  if (!video && load.failure) {
    return (
      <Screen>
        <LoadStatus load={load} />
      </Screen>
    );
  }
  return (
    <VideoFrame>
      {video ? (
        <VideoPlayer videoItem={video} index={0} activePage={0} swiperLenght={1} />
      ) : (
        <ActivityIndicator
          size="large"
          color={Colors.white}
          aria-label={spoken("loading")}
          style={styles.loader}
        />
      )}
    </VideoFrame>
  );
}

const styles = StyleSheet.create({ loader: { flex: 1 } });
