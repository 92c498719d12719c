import { StyleSheet, View } from "react-native";
import type { Video } from "@/content/model/media/Video";
import { RetryingPicture } from "@/design/components/RetryingImage/RetryingImage";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { i18n } from "@/design/texts/i18n";
import { Colors } from "@/design/theme/colors";
import { FontClass } from "@/design/theme/FontClass";
import { ImageAssets } from "@/design/theme/images";
import { BUTTON_SIZE, EDGE, ROW_TOP } from "./sizes";

const { vantaConnect, ...logos } = ImageAssets.video;
const isAgency = (agency = ""): agency is keyof typeof logos => Object.hasOwn(logos, agency);

/** Shows the logo of the newspaper or sponsor that made the video. */
export function VideoLogo({ isSponsoredContent, agency }: Video) {
  const logo = isSponsoredContent ? vantaConnect : isAgency(agency) && logos[agency];
  if (!logo) return null;
  return (
    <View style={styles.row}>
      <View style={styles.logo}>
        <RetryingPicture source={logo} alt="" fit="contain" />
      </View>
      {isSponsoredContent && (
        <StyledText
          fontClass={FontClass.Sans12Regular}
          color={Colors.white}
          selectable={false}
          style={styles.sponsored}
        >
          {i18n.t("video.sponsoredContent")}
        </StyledText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    position: "absolute",
    top: ROW_TOP,
    left: 2 * EDGE,
    // The publisher's logo on a video leaves room for the two buttons on its right.
    right: 2 * (BUTTON_SIZE + EDGE) + EDGE,
    flexDirection: "row",
    alignItems: "center",
    gap: EDGE,
    pointerEvents: "none",
  },
  logo: { width: BUTTON_SIZE, height: BUTTON_SIZE },
  sponsored: { flexShrink: 1, textTransform: "uppercase" },
});
