import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { AdvertisementFormat } from "@/content/model/feed/Advertisement";
import { StyledText } from "@/design/components/StyledText/StyledText";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { FontClass } from "@/design/theme/FontClass";
import { device } from "@/platform/system/device";
import { SponsoredContentLabel } from "@/teasers/components/Label/SponsoredContentLabel";
import { NativeAdView } from "@/teasers/components/NativeAd/NativeAdView";
import { buildAdTargeting } from "@/teasers/model/adTargeting";
import { useAdTargeting } from "@/teasers/useAdTargeting";

const NARROWEST_NAME = 130;
const UNITS = ["1", "2", "3", "4"];

export type PartnerBoxProps = {
  adUnitId: string;
  format: AdvertisementFormat;
  refreshAd?: boolean;
};

/** A box of sponsored articles. Its header is shown only while at least one ad has loaded. */
export function PartnerBox({ adUnitId, format, refreshAd = false }: PartnerBoxProps) {
  const targeting = buildAdTargeting(useAdTargeting());
  const [filled, setFilled] = useState<readonly string[]>([]);
  const leaveOut = (unit: string) => (units: readonly string[]) =>
    units.filter((each) => each !== unit);
  const isConnect = format === AdvertisementFormat.connectbox;
  return (
    <View style={filled.length > 0 && styles.box}>
      {filled.length > 0 && (
        <View style={styles.header}>
          <StyledText fontClass={FontClass.Segment18Bold} role="heading" style={styles.name}>
            {i18n.t(isConnect ? "news.connectBox" : "news.partnerBox")}
          </StyledText>
          <SponsoredContentLabel
            labelText={i18n.t("general.connectBox.newsfeedTitle")}
            style={styles.badge}
          />
        </View>
      )}
      {UNITS.map((unit) => (
        <NativeAdView
          key={unit}
          adUnitId={adUnitId + unit}
          adFormat={format}
          targeting={targeting}
          isOnHold={refreshAd}
          onLoaded={() => setFilled((units) => [...leaveOut(unit)(units), unit])}
          onFailed={() => setFilled(leaveOut(unit))}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { marginBottom: Metrics.margins.large },
  badge: { alignSelf: "center" },
  header: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    justifyContent: "space-between",
    gap: Metrics.margins.xsmall,
    padding: Metrics.baseMargin,
  },
  // When space is short, the title of the sponsored box wraps first. Only if that is not enough
  // does the badge beside the title move below it.
  name: { flexGrow: 1, flexBasis: NARROWEST_NAME * device.fontScale, textTransform: "uppercase" },
});
