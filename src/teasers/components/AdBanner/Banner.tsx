import { useState } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { MireloText } from "@/design/components/MireloText/MireloText";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { FontClass } from "@/design/theme/FontClass";
import { MireloFontClass } from "@/design/theme/MireloFontClass";
import { BannerView } from "@/platform/vendors/ads/BannerView";
import { buildAdTargeting, type TargetingOptions } from "../../model/adTargeting";
import { getBiddingId } from "../../model/adUnits";
import { useAdmantx } from "../../queries/useAdmantx";
import { useAdTargeting } from "../../useAdTargeting";

const USUAL_SIZE = "320x50";

export type BannerProps = {
  adUnitId: string;
  /** The first one is asked for. */
  sizes?: readonly string[];
  /** The label above the ad; an empty text leaves it out. */
  title?: string;
  titleColor?: string;
  fontClass?: `${FontClass}`;
  /** The title is set as in the magazine. */
  isMireloStyle?: boolean;
  /** False while another page covers this one. */
  isFocused?: boolean;
  /** The list around is being fetched again: the ad makes room for the next. */
  refreshAd?: boolean;
  exludeFromPrebid?: boolean;
  /** The article around, whose categories count. */
  articleUrl?: string;
  /** What the page around is about. */
  targetingOptions?: TargetingOptions;
  onFailedToLoadAd?: (error: Error) => void;
  /** Of the place that a loaded ad takes. */
  style?: StyleProp<ViewStyle>;
};

export function Banner({
  adUnitId,
  sizes = [],
  title = i18n.t("news.advertisement"),
  titleColor,
  fontClass = FontClass.UiCell3,
  isMireloStyle = false,
  isFocused = true,
  refreshAd = false,
  exludeFromPrebid = false,
  articleUrl,
  targetingOptions,
  onFailedToLoadAd,
  style,
}: BannerProps) {
  const reader = useAdTargeting();
  const { data: categories, isFetched } = useAdmantx(articleUrl);
  const [isLoaded, setLoaded] = useState(false);
  const isKnown = reader.Consent !== undefined && (!articleUrl || isFetched);
  return (
    <View style={isLoaded && [styles.ad, style]}>
      {isLoaded &&
        title !== "" &&
        (isMireloStyle ? (
          <MireloText
            fontClass={MireloFontClass.AdSmall}
            selectable={false}
            style={[styles.title, titleColor ? { color: titleColor } : null]}
          >
            {title}
          </MireloText>
        ) : (
          <StyledText
            fontClass={fontClass}
            color={titleColor}
            selectable={false}
            style={styles.title}
          >
            {title}
          </StyledText>
        ))}
      <BannerView
        adUnitId={adUnitId}
        requestedSize={sizes[0] ?? USUAL_SIZE}
        validSizes={sizes}
        biddingId={exludeFromPrebid ? undefined : getBiddingId(adUnitId)}
        targeting={buildAdTargeting(reader, { options: targetingOptions, categories })}
        isOnHold={!isFocused || refreshAd || !isKnown}
        onLoaded={() => setLoaded(true)}
        onFailed={(error) => {
          setLoaded(false);
          onFailedToLoadAd?.(error);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  ad: { width: "100%", alignItems: "center", marginBottom: Metrics.margins.large },
  title: { marginVertical: Metrics.margins.xsmall, textTransform: "uppercase" },
});
