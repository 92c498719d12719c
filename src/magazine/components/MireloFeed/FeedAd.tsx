import { StyleSheet } from "react-native";
import { adSizeTypes, type FeedAdvertisement } from "@/content/model/feed/Advertisement";
import { Metrics } from "@/design/metrics";
import { i18n } from "@/design/texts/i18n";
import { AdBanner } from "@/teasers/components/AdBanner/AdBanner";

type FeedAdProps = { ad: FeedAdvertisement; isOnHold: boolean };

export const FeedAd = ({ ad: { adUnit, format }, isOnHold }: FeedAdProps) =>
  adUnit ? (
    <AdBanner
      adUnitId={adUnit}
      sizes={format && adSizeTypes[format]}
      title={i18n.t("markets.advertisement")}
      isMireloStyle
      refreshAd={isOnHold}
      style={styles.banner}
    />
  ) : null;

const styles = StyleSheet.create({ banner: { marginBottom: Metrics.margins.large } });
