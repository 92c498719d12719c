/** The data that the ad server uses to select an ad. */
export type AdTargeting = {
  readonly customTargeting: Readonly<Record<string, string>>;
  readonly publisherProvidedId: string;
};

export type AdRequest = {
  readonly adUnitId: string;
  readonly targeting: AdTargeting;
};

export type AdLife = {
  /** While true, no ad is requested. When it turns false, a new ad replaces the previous one. */
  readonly isOnHold: boolean;
  readonly onLoaded: () => void;
  readonly onFailed: (error: Error) => void;
};

export type BannerProps = AdRequest &
  AdLife & {
    /** The banner ad's size, such as "300x250", or "fluid" for the available width. */
    readonly requestedSize: string;
    readonly validSizes?: readonly string[];
    /**
     * The ad slot's id in the advertisers' auction (header bidding). Without it no auction runs.
     */
    readonly biddingId?: string;
  };

/** An ad that the app renders with its own components. */
export type NativeAd = {
  /** The ad's texts and image URLs, by name. */
  readonly assets: Readonly<Record<string, string>>;
  /** The URL that a press on the ad opens. */
  readonly address?: string;
};
