import { BuildConfig } from "@/core/config/buildConfig";

const AD_NETWORK = "21000000001";

const unit = (slot: string) => `/${AD_NETWORK}/${BuildConfig.AD_AGENCY}/${slot}`;

/** The app's own places for ads; feeds name theirs. */
export const adUnitAds = {
  sectionTop: unit("section/top"),
  sectionMid: unit("section/mid1"),
};
