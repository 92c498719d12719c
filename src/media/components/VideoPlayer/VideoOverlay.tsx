import { StyleSheet, useWindowDimensions, View } from "react-native";
import type { Video } from "@/content/model/media/Video";
import { Button, ButtonClass } from "@/design/components/Button/Button";
import { Icon } from "@/design/components/Icon/Icon";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { i18n } from "@/design/texts/i18n";
import { spoken } from "@/design/texts/spoken";
import { Colors } from "@/design/theme/colors";
import { FontClass } from "@/design/theme/FontClass";
import { Icons } from "@/design/theme/icons";
import { shareLink } from "@/navigation/links/shareLink";
import { addressOfUrl, navigateToUrl } from "@/navigation/links/urlRouting";
import { Touchable } from "@/platform/views/touchable";
import type { VideoPlayer } from "@/platform/views/video";
import { PlayButton } from "../PlayButton/PlayButton";
import { SeekBar } from "../SeekBar/SeekBar";
import { VideoControls } from "../VideoControls/VideoControls";
import { BUTTON_SIZE, EDGE, ROW_TOP } from "./sizes";

const GAP = 8;
const SEGMENTS_MARGIN = 48;
const SEGMENT_HEIGHT = 2;

type VideoOverlayProps = {
  player: VideoPlayer;
  video: Video;
  index: number;
  count: number;
  track: (action: string) => void;
};

/** Renders the title and the controls over a portrait video. */
export function VideoOverlay({ player, video, index, count, track }: VideoOverlayProps) {
  const { title, deeplinkUrl, ctaUrl, createdAt, duration } = video;
  // The title and controls are no wider than the video, which on a tablet does not fill the screen.
  const maxWidth = (useWindowDimensions().height / 16) * 9 - 4 * EDGE;
  return (
    <VideoControls
      player={player}
      style={styles.controls}
      noticeStyle={styles.notice}
      top={
        <View style={styles.top}>
          {count > 1 && <Segments index={index} count={count} />}
          {deeplinkUrl && (
            <Touchable
              role="button"
              aria-label={spoken("share")}
              onPress={() => shareLink(deeplinkUrl, title)}
              style={styles.share}
            >
              <Icon name={Icons.ShareVideo} />
            </Touchable>
          )}
        </View>
      }
      centre={<PlayButton trackVideoInteraction={track} />}
      bottom={
        <View style={[styles.bottom, { maxWidth }]}>
          <StyledText
            role="heading"
            fontClass={FontClass.BodyRegular16}
            color={Colors.white}
            selectable={false}
          >
            {title}
          </StyledText>
          {ctaUrl && (
            <Button
              text={i18n.t("video.readMore")}
              buttonClass={ButtonClass.Outline}
              borderColor={Colors.white}
              fontClass={FontClass.BodyRegular12}
              textColor={Colors.white}
              href={addressOfUrl(ctaUrl, true)}
              onPress={() => {
                navigateToUrl(ctaUrl, true, true);
                player.pause();
              }}
              style={styles.more}
            />
          )}
          <StyledText
            fontClass={FontClass.BodyRegular10}
            color={Colors.white}
            selectable={false}
            style={styles.date}
          >
            {createdAt}
          </StyledText>
          <SeekBar duration={duration} />
        </View>
      }
    />
  );
}

/**
 * Renders the video swiper's page indicator: one bar per video, with the current one highlighted.
 */
function Segments({ index, count }: { index: number; count: number }) {
  const { width } = useWindowDimensions();
  const segment = (width - SEGMENTS_MARGIN - GAP * count) / count;
  return (
    <View role="img" aria-label={`${index + 1}/${count}`} style={styles.segments}>
      {Array.from({ length: count }, (_, position) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: the page indicator's bars differ only by their index
          key={position}
          style={{
            width: segment,
            height: SEGMENT_HEIGHT,
            backgroundColor: position === index ? Colors.gray_02 : Colors.gray_00,
          }}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  controls: { paddingHorizontal: 2 * EDGE },
  notice: { top: ROW_TOP + BUTTON_SIZE + EDGE, left: 2 * EDGE },
  top: { flex: 1, height: ROW_TOP + BUTTON_SIZE, pointerEvents: "box-none" },
  segments: { flexDirection: "row", justifyContent: "center", gap: GAP },
  share: {
    position: "absolute",
    // The share button is placed beside the video's close button, which stays visible when the
    // other controls fade out.
    top: ROW_TOP - EDGE,
    right: BUTTON_SIZE,
    width: BUTTON_SIZE,
    height: BUTTON_SIZE,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: BUTTON_SIZE / 2,
    backgroundColor: Colors.transparent_black,
  },
  bottom: { width: "100%", alignSelf: "center" },
  more: { alignSelf: "flex-start" },
  date: { opacity: 0.5, marginTop: EDGE / 2 },
});
