import { BuildConfig, isVanta } from "@/core/config/buildConfig";

const AD_NETWORK = "21000000001";

const unitOf = (agency: string) => (slot: string) => `/${AD_NETWORK}/${agency}/${slot}`;
export const brandAdUnit = unitOf(BuildConfig.AD_AGENCY);
const magazineAdUnit = unitOf(BuildConfig.AD_AGENCY_MIRELO);

/** The ad units that are fixed in the app. Ads inside feeds get their unit from the feed. */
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

/** Returns the ID under which header bidding knows an ad unit. */
export const getBiddingId = (adUnitId: string): string => `10001${adUnitId.replaceAll("/", "-")}`;
