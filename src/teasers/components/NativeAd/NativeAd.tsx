import type { AdvertisementFormat } from "@/content/model/Advertisement";

type NativeAdProps = { adUnitId: string; adFormat: AdvertisementFormat; refreshAd?: boolean };

/** A sponsored article of the ad server; there is none yet. */
export const NativeAd = (_props: NativeAdProps) => null;
