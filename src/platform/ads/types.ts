/** What an ad server chooses by. */
export type AdTargeting = {
  readonly customTargeting: Readonly<Record<string, string>>;
  readonly publisherProvidedId: string;
};

export type AdRequest = {
  readonly adUnitId: string;
  readonly targeting: AdTargeting;
};

export type BannerProps = AdRequest & {
  /** Such as "300x250"; "fluid" takes the width there is. */
  readonly requestedSize: string;
  readonly validSizes?: readonly string[];
  /** Names the slot to the header bidders; without it they are left out. */
  readonly biddingId?: string;
  readonly onLoaded: () => void;
  readonly onFailed: (error: Error) => void;
};

/** An ad that the app draws itself. */
export type NativeAd = {
  /** Its texts and picture addresses, by name. */
  readonly assets: Readonly<Record<string, string>>;
  /** Where a press on it leads. */
  readonly address?: string;
};
