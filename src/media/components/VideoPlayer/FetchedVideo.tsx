import { ActivityIndicator, StyleSheet } from "react-native";
import { isUnanswered } from "@/core/request/sendRequest";
import { GeneralError } from "@/design/components/errors/GeneralError";
import { OfflineError } from "@/design/components/errors/OfflineError";
import { spoken } from "@/design/texts/spoken";
import { Colors } from "@/design/theme/colors";
import { Screen } from "@/navigation/components/Screen/Screen";
import { useVideo } from "../../queries/video";
import { VideoFrame } from "./VideoFrame";
import { VideoPlayer } from "./VideoPlayer";

/** One video alone, which closes its screen when it ends. */
export function FetchedVideo({ videoId }: { videoId: string }) {
  const { data: video, error, isPaused, refetch } = useVideo(videoId);
  if (!video && (error || isPaused)) {
    return (
      <Screen>
        {isPaused || isUnanswered(error) ? (
          <OfflineError onActionPress={refetch} />
        ) : (
          <GeneralError />
        )}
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
