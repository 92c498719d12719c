import { useIsFocused } from "@react-navigation/native";
import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { Article } from "@/content/model/article/Article";
import type { Video } from "@/content/model/media/Video";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { isTablet } from "@/design/device";
import { Metrics } from "@/design/metrics";
import { Colors } from "@/design/theme/colors";
import { FontClass } from "@/design/theme/FontClass";
import { PlayButton } from "@/media/components/PlayButton/PlayButton";
import { SeekBar } from "@/media/components/SeekBar/SeekBar";
import { FullscreenButton, SmallWindowButton } from "@/media/components/VideoControls/VideoButtons";
import { VideoControls } from "@/media/components/VideoControls/VideoControls";
import { useMuxData } from "@/media/useMuxData";
import { useVideoTracking } from "@/media/useVideoTracking";
import { appendWidhtAndHeightToPosterURl } from "@/navigation/links/addresses";
import { lockPortrait, unlockOrientation } from "@/platform/system/orientation";
import { type PresentationMode, type VideoPlayer, VideoView } from "@/platform/views/video";
import { getTargetingOptions } from "@/teasers/model/adTargeting";
import { getVideoAdLink } from "@/teasers/model/videoAdLink";
import { useAdTargeting } from "@/teasers/useAdTargeting";

const WIDTH = Metrics.safeTabletWidth;
const HEIGHT = (WIDTH * 9) / 16;

type InlineVideoProps = { video: Video; article?: Article; isMainAsset?: boolean };

type ArticleInlineVideoProps = InlineVideoProps & {
  /** False when the article's page is not visible, in which case no player is mounted. */
  isFocused?: boolean;
};

export function ArticleInlineVideo({ isFocused, ...props }: ArticleInlineVideoProps) {
  return isFocused === false ? null : <InlineVideo key={props.video.urn} {...props} />;
}

/** Unlocks the screen orientation while a video is in full screen. */
function useFreeOrientation(isFree: boolean): void {
  useEffect(() => {
    if (!isFree) return;
    unlockOrientation().catch(() => undefined);
    return () => {
      if (!isTablet()) lockPortrait().catch(() => undefined);
    };
  }, [isFree]);
}

function InlineVideo({ video, article, isMainAsset }: InlineVideoProps) {
  const { CRV_Segments, CRV_UserType, PPID } = useAdTargeting();
  const { trackVideoInteraction, trackPlayer } = useVideoTracking(video);
  const monitor = useMuxData(video, "article", isMainAsset);
  const [player, setPlayer] = useState<VideoPlayer>();
  const [mode, setMode] = useState<PresentationMode>("inline");
  const isFullscreen = mode === "fullscreen";
  const { top, bottom } = useSafeAreaInsets();
  useFreeOrientation(isFullscreen);

  // A video in an article pauses when another screen covers the article, unless the video is
  // playing in picture-in-picture mode.
  const isScreenFocused = useIsFocused();
  useEffect(() => {
    if (!isScreenFocused && player?.presentationMode === "inline") player.pause();
  }, [isScreenFocused, player]);

  const start = (ready: VideoPlayer) => {
    setPlayer(ready);
    monitor(ready);
    trackPlayer(ready);
    ready.on("presentationmodechange", () => setMode(ready.presentationMode));
    ready.setSource({
      address: video.playbackUrl ?? "",
      isStream: true,
      title: video.title,
      poster: appendWidhtAndHeightToPosterURl(WIDTH, HEIGHT, video.thumbnailUrl),
    });
  };

  const targeting = {
    ...getTargetingOptions(article),
    crvSegments: CRV_Segments,
    crvUserType: CRV_UserType,
    isSponsored: video.isSponsoredContent,
  };
  const edges = { paddingTop: top + EDGE, paddingBottom: bottom };
  return (
    <VideoView
      adTag={getVideoAdLink("article", video.urn, targeting, false, video.agency)}
      publisherProvidedId={PPID}
      onReady={start}
      style={styles.box}
    >
      {player && (
        <VideoControls
          player={player}
          top={
            <>
              {!isFullscreen && <SmallWindowButton />}
              <FullscreenButton isFullscreen={isFullscreen} />
            </>
          }
          centre={<PlayButton trackVideoInteraction={trackVideoInteraction} />}
          bottom={
            <>
              {isFullscreen && <Caption video={video} />}
              <SeekBar duration={video.duration} />
            </>
          }
          style={isFullscreen && [styles.fullscreen, edges]}
        />
      )}
    </VideoView>
  );
}

const Caption = ({ video }: { video: Video }) => (
  <>
    <StyledText fontClass={FontClass.BodyRegular16} color={Colors.white} selectable={false}>
      {video.title}
    </StyledText>
    <StyledText
      fontClass={FontClass.BodyRegular10}
      color={Colors.white}
      selectable={false}
      style={styles.date}
    >
      {video.createdAt}
    </StyledText>
  </>
);

const EDGE = Metrics.margins.base;

const styles = StyleSheet.create({
  box: { width: WIDTH, maxWidth: "100%", aspectRatio: WIDTH / HEIGHT },
  fullscreen: { paddingHorizontal: 14 },
  date: { opacity: 0.5 },
});
