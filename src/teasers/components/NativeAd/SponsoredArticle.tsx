import { useState } from "react";
import type { AdvertisementFormat } from "@/content/model/feed/Advertisement";
import { buildAdTargeting, type TargetingOptions } from "../../model/adTargeting";
import { useAdmantx } from "../../queries/useAdmantx";
import { useAdTargeting } from "../../useAdTargeting";
import { NativeAdView } from "./NativeAdView";

export type SponsoredArticleProps = {
  adUnitId: string;
  adFormat: AdvertisementFormat;
  /** The URL of the article that contains the ad. The ad is targeted at that article's topics. */
  articleUrl?: string;
  /** The ad targeting values that describe the page on which the ad appears. */
  targetingOptions?: TargetingOptions;
  /** False while another screen covers the ad's screen. */
  isFocused?: boolean;
  /** True while the list that contains the ad is refreshing. Each refresh loads a new ad. */
  refreshAd?: boolean;
};

/** A native ad for a sponsored article. If the ad fails to load, it is not requested again. */
export function SponsoredArticle({
  adUnitId,
  adFormat,
  articleUrl,
  targetingOptions: options,
  isFocused = true,
  refreshAd = false,
}: SponsoredArticleProps) {
  const reader = useAdTargeting();
  const { data: categories } = useAdmantx(articleUrl);
  const [hasFailed, setFailed] = useState(false);
  if (hasFailed) return null;
  return (
    <NativeAdView
      adUnitId={adUnitId}
      adFormat={adFormat}
      targeting={buildAdTargeting(reader, { options, categories })}
      withLabel
      isOnHold={!isFocused || refreshAd}
      onFailed={() => setFailed(true)}
    />
  );
}
