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
  /** The possible ad sizes. Only the first size is requested. */
  sizes?: readonly string[];
  /** The label above the ad. An empty string hides the label. */
  title?: string;
  titleColor?: string;
  fontClass?: `${FontClass}`;
  /** Whether the ad's label uses the magazine's font. */
  isMireloStyle?: boolean;
  /** False while another screen covers the ad's screen. */
  isFocused?: boolean;
  /** True while the list that contains the ad is refreshing. Each refresh loads a new ad. */
  refreshAd?: boolean;
  exludeFromPrebid?: boolean;
  /** The URL of the article that contains the ad. The ad is targeted at that article's topics. */
  articleUrl?: string;
  /** The ad targeting values that describe the page on which the ad appears. */
  targetingOptions?: TargetingOptions;
  onFailedToLoadAd?: (error: Error) => void;
  /** The style of the banner ad's container, applied only after an ad has loaded. */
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
