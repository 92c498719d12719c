import { useState } from "react";
import type { AdvertisementFormat } from "@/content/model/feed/Advertisement";
import { buildAdTargeting, type TargetingOptions } from "../../model/adTargeting";
import { useAdmantx } from "../../queries/useAdmantx";
import { useAdTargeting } from "../../useAdTargeting";
import { NativeAdView } from "./NativeAdView";

export type SponsoredArticleProps = {
  adUnitId: string;
  adFormat: AdvertisementFormat;
  /** The article around, whose categories count. */
  articleUrl?: string;
  /** What the page around is about. */
  targetingOptions?: TargetingOptions;
  /** False while another page covers this one. */
  isFocused?: boolean;
  /** The list around is being fetched again: the ad makes room for the next. */
  refreshAd?: boolean;
};

/** One that did not come is not asked for again. */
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
