import type { StyleProp, ViewStyle } from "react-native";

type AdBannerProps = {
  adUnitId: string;
  sizes?: readonly string[];
  title?: string;
  exludeFromPrebid?: boolean;
  /** The list around is being fetched again: the ad makes room for the next. */
  refreshAd?: boolean;
  /** What the page around is about. */
  targetingOptions?: { section?: string; node?: string };
  /** Of the place that a loaded ad takes. */
  style?: StyleProp<ViewStyle>;
};

/** A banner of the ad server; there is none yet. */
export const AdBanner = (_props: AdBannerProps) => null;
