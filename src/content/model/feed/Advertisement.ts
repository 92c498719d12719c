/** The ad server that fills an ad slot. Only Google's ads are shown. */
export enum AdvertisementTypes {
  DIRECT = "direct",
  GOOGLE = "google",
}

export enum AdvertisementFormat {
  topbanner = "topbanner",
  abobanner = "abobanner",
  midbanner = "midbanner",
  dynamic_ad = "dynamic_ad",
  sponsoredstory = "sponsoredstory",
  connectbox = "connectbox",
  partnerbox = "partnerbox",
  sponsoredarticle = "sponsoredarticle",
}

/** Banner sizes in order of preference; "fluid" lets the ad server choose. */
export const adSizeTypes: Record<AdvertisementFormat | "billboard", readonly string[]> = {
  topbanner: ["320x100", "320x50", "300x100", "300x50", "fluid"],
  abobanner: ["300x250", "600x500", "fluid"],
  midbanner: ["300x250", "fluid"],
  dynamic_ad: ["300x250", "300x450", "fluid"],
  billboard: ["300x600"],
  sponsoredstory: ["fluid"],
  connectbox: ["fluid"],
  partnerbox: ["fluid"],
  sponsoredarticle: ["fluid"],
};

/** An ad slot among the items of a feed. */
export type FeedAdvertisement = {
  adUnit?: string;
  format?: AdvertisementFormat;
  type?: AdvertisementTypes;
};

/** An ad slot inside an article. */
export type EmbeddedAdvertisement = {
  urn: string;
  format?: string;
  slot?: string;
  position?: number;
  type: AdvertisementTypes;
};
