import type { AdvertisementFormat } from "@/content/model/Advertisement";

type NativeAdGroupProps = { adUnitId: string; format: AdvertisementFormat; refreshAd?: boolean };

/** Up to four sponsored articles in one box; there are none yet. */
export const NativeAdGroup = (_props: NativeAdGroupProps) => null;
