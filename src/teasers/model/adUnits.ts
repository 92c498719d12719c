import { BuildConfig, isVanta } from "@/core/config/buildConfig";

const AD_NETWORK = "21000000001";

const unitOf = (agency: string) => (slot: string) => `/${AD_NETWORK}/${agency}/${slot}`;
export const brandAdUnit = unitOf(BuildConfig.AD_AGENCY);
const magazineAdUnit = unitOf(BuildConfig.AD_AGENCY_MIRELO);

/**
 * The ad units (the ad server's names for ad placements) that are hard-coded in the app. For ads
 * inside a news feed, the feed's response names the ad unit.
 */
export const adUnitAds = {
  newsArticleTop: brandAdUnit("article/top"),
  newsArticleFoorter: brandAdUnit("article/mid_end"),
  weekendArticleFooter: brandAdUnit("article/mid2"),
  marketOVerviewTop: brandAdUnit("marketslive/top"),
  marketOVerviewMid: brandAdUnit("marketslive/mid1"),
  mireloArticleTop: magazineAdUnit("article/top"),
  mireloArticleFooter: magazineAdUnit("article/mid_end"),
  stockNewsTop: brandAdUnit("marketslive/top"),
  stockNewsMid: brandAdUnit("marketslive/mid1"),
  sponsoredStoryArticle1: brandAdUnit("article/sponsoredstory1"),
  sponsoredStoryArticle2: brandAdUnit("article/sponsoredstory2"),
  outstream: brandAdUnit("article/outstream"),
  mireloOutstream: magazineAdUnit("article/outstream"),
  billboard: brandAdUnit("article/highimpactbillboard"),
  mireloBillboard: magazineAdUnit("article/highimpactbillboard"),
  sectionTop: brandAdUnit("section/top"),
  sectionMid: brandAdUnit("section/mid1"),
};

/** The ID of the ad server's template for this brand's native ads. */
export const customTemplateId = isVanta() ? "10000001" : "10000002";

/** Returns an ad unit's ID for header bidding, the auction that precedes the ad server request. */
export const getBiddingId = (adUnitId: string): string => `10001${adUnitId.replaceAll("/", "-")}`;
