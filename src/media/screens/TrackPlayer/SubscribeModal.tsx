import { useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import type { PodcastPlatform } from "@/content/model/media/Podcast";
import { Icon } from "@/design/components/Icon/Icon";
import { RetryingImage } from "@/design/components/RetryingImage/RetryingImage";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { isTablet } from "@/design/device";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { spoken } from "@/design/texts/spoken";
import { FontClass } from "@/design/theme/FontClass";
import { Icons } from "@/design/theme/icons";
import { ImageAssets } from "@/design/theme/images";
import { useTheme } from "@/design/theme/useTheme";
import { device } from "@/platform/system/device";
import { openAddress } from "@/platform/system/links";
import { Sheet } from "@/platform/views/sheet";
import { Touchable } from "@/platform/views/touchable";
import { TrackPlayerButton } from "../../components/TrackPlayerButton/TrackPlayerButton";

/** The width in points that the longest word of a platform's name needs. */
const LONGEST_WORD = 60 * device.fontScale;

const PLATFORMS = [
  ["applePodcasts", "apple"],
  ["googlePodcasts", "google"],
  ["spotify", "spotify"],
  ["stitcher", "stitcher"],
  ["tuneIn", "tuneIn"],
] as const satisfies [PodcastPlatform, keyof typeof ImageAssets.platforms][];

type SubscribeModalProps = {
  directoryLinks: Partial<Record<PodcastPlatform, string>>;
  buttonSize: number;
  buttonStyle?: StyleProp<ViewStyle>;
};

/** Links to the programme on podcast platforms. Renders nothing if there are no links. */
export function SubscribeModal({ directoryLinks, buttonSize, buttonStyle }: SubscribeModalProps) {
  const { screen, icon } = useTheme().mainTheme.colors;
  const { bottom } = useSafeAreaInsets();
  const [isOpen, setOpen] = useState(false);
  const pages = PLATFORMS.flatMap(([platform, name]) => {
    const address = directoryLinks[platform];
    return address ? [{ name, address }] : [];
  });
  if (pages.length === 0) return null;
  const close = () => setOpen(false);
  const title = i18n.t("podcasts.controls.subscribe");
  return (
    <>
      <TrackPlayerButton
        size={buttonSize}
        iconName={Icons.PlusCircle}
        label={title}
        hasPopup
        onPress={() => setOpen(true)}
        style={buttonStyle}
      />
      <Sheet
        isVisible={isOpen}
        onRequestClose={close}
        backdropOpacity={0.3}
        label={title}
        style={{ backgroundColor: screen, paddingTop: 22, paddingBottom: bottom }}
      >
        <StyledText role="heading" fontClass={FontClass.UiCell1} style={styles.text}>
          {title}
        </StyledText>
        <StyledText fontClass={FontClass.UiBody2} style={styles.text}>
          {i18n.t("podcasts.platform")}
        </StyledText>
        <View style={styles.grid}>
          {pages.map(({ name, address }) => (
            <Touchable
              key={name}
              role="link"
              href={address}
              onPress={() => openAddress(address)}
              style={styles.cell}
            >
              <RetryingImage source={ImageAssets.platforms[name]} style={styles.logo} />
              <StyledText
                fontClass={FontClass.ContentPhotoCaption}
                selectable={false}
                style={styles.name}
              >
                {i18n.t(`podcasts.platforms.${name}`)}
              </StyledText>
            </Touchable>
          ))}
        </View>
        <Touchable role="button" aria-label={spoken("close")} onPress={close} style={styles.close}>
          <Icon name={Icons.CloseThin} color={icon} />
        </Touchable>
      </Sheet>
    </>
  );
}

const styles = StyleSheet.create({
  text: { textAlign: "center", marginBottom: 6 },
  grid: { flexDirection: "row", flexWrap: "wrap", paddingHorizontal: Metrics.margins.xsmall },
  cell: {
    width: isTablet() ? `${100 / 6}%` : "25%",
    minWidth: LONGEST_WORD,
    alignItems: "center",
    paddingVertical: Metrics.baseMargin,
  },
  logo: { width: 40, height: 40 },
  name: { textAlign: "center", marginTop: 5 },
  close: { position: "absolute", top: 10, right: 16 },
});
