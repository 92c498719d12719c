import type { Article } from "@/content/model/article/Article";
import {
  AdvertisementFormat,
  adSizeTypes,
  type EmbeddedAdvertisement,
} from "@/content/model/feed/Advertisement";
import { BuildConfig } from "@/core/config/buildConfig";
import { NativeAd } from "@/teasers/components/NativeAd/NativeAd";
import { getAdvertisementLabel } from "@/teasers/model/adLabel";
import { getTargetingOptions } from "@/teasers/model/adTargeting";
import { adUnitAds } from "@/teasers/model/adUnits";
import { ArticleBanner } from "./ArticleBanner";

type ArticleAdProps = {
  /** One of the page's own places, or one that the editors chose. */
  place: "top" | "footer" | "weekend" | "billboard" | "sponsored" | EmbeddedAdvertisement;
  article?: Article;
  isFocused?: boolean;
  onFailedToLoadAd?: () => void;
};

const getLabel = (kind: "sticky" | "static") =>
  getAdvertisementLabel(
    "advertisements.articleDetail.",
    `_${BuildConfig.AGENCY}app_article_${kind}_`,
  );

const isSizeKey = (format = ""): format is keyof typeof adSizeTypes =>
  Object.hasOwn(adSizeTypes, format);

/** Every advertisement of an article's page. */
export function ArticleAd({ place, article, isFocused, onFailedToLoadAd }: ArticleAdProps) {
  const page = { article, isFocused, onFailedToLoadAd };
  switch (place) {
    case "top":
      return (
        <ArticleBanner
          {...page}
          adUnitId={adUnitAds.newsArticleTop}
          sizes={adSizeTypes.topbanner}
          title={getLabel("sticky")}
        />
      );
    case "footer":
      return (
        <ArticleBanner
          {...page}
          adUnitId={adUnitAds.newsArticleFoorter}
          sizes={adSizeTypes.midbanner}
          title={getLabel("static")}
        />
      );
    case "weekend":
      return (
        <ArticleBanner
          {...page}
          adUnitId={adUnitAds.weekendArticleFooter}
          sizes={adSizeTypes.midbanner}
          title={getLabel("static")}
          isMireloStyle
        />
      );
    case "billboard":
      return (
        <ArticleBanner {...page} adUnitId={adUnitAds.billboard} sizes={adSizeTypes.billboard} />
      );
    case "sponsored":
      return [adUnitAds.sponsoredStoryArticle1, adUnitAds.sponsoredStoryArticle2].map((unit) => (
        <NativeAd
          key={unit}
          adUnitId={unit}
          adFormat={AdvertisementFormat.sponsoredarticle}
          articleUrl={article?.shareUrl}
          targetingOptions={getTargetingOptions(article)}
          isFocused={isFocused}
        />
      ));
    default: {
      const { slot, format } = place;
      if (!slot) return null;
      return (
        <ArticleBanner
          {...page}
          adUnitId={slot}
          sizes={isSizeKey(format) ? adSizeTypes[format] : undefined}
        />
      );
    }
  }
}
