/** What an ad server chooses by. */
export type AdTargeting = {
  readonly customTargeting: Readonly<Record<string, string>>;
  readonly publisherProvidedId: string;
};

export type AdRequest = {
  readonly adUnitId: string;
  readonly targeting: AdTargeting;
};

export type AdLife = {
  /** Nothing is asked for meanwhile. Afterwards the next ad is, and takes the last one's place. */
  readonly isOnHold: boolean;
  readonly onLoaded: () => void;
  readonly onFailed: (error: Error) => void;
};

export type BannerProps = AdRequest &
  AdLife & {
    /** Such as "300x250"; "fluid" takes the width there is. */
    readonly requestedSize: string;
    readonly validSizes?: readonly string[];
    /** Names the slot to the header bidders; without it they are left out. */
    readonly biddingId?: string;
  };

/** An ad that the app draws itself. */
export type NativeAd = {
  /** Its texts and picture addresses, by name. */
  readonly assets: Readonly<Record<string, string>>;
  /** Where a press on it leads. */
  readonly address?: string;
};
