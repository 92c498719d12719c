type AdBannerProps = {
  adUnitId: string;
  sizes?: readonly string[];
  title?: string;
  exludeFromPrebid?: boolean;
  /** The list around is being fetched again: the ad makes room for the next. */
  refreshAd?: boolean;
};

/** A banner of the ad server; there is none yet. */
export const AdBanner = (_props: AdBannerProps) => null;
