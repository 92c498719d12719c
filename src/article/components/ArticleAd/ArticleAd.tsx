import type { Article } from "@/content/model/article/Article";
import {
  AdvertisementFormat,
  adSizeTypes,
  type EmbeddedAdvertisement,
} from "@/content/model/feed/Advertisement";
import { useTheme } from "@/design/theme/useTheme";
import { NativeAd } from "@/teasers/components/NativeAd/NativeAd";
import { getTargetingOptions } from "@/teasers/model/adTargeting";
import { adUnitAds } from "@/teasers/model/adUnits";
import { adSizesOf, articleAdLabel } from "../../model/articleAds";
import { ArticleBanner } from "./ArticleBanner";

type ArticleAdProps = {
  /** One of the article's fixed ad slots, or an ad that the editors embedded. */
  place: "top" | "footer" | "weekend" | "billboard" | "sponsored" | EmbeddedAdvertisement;
  article?: Article;
  isFocused?: boolean;
  onFailedToLoadAd?: () => void;
};

/** Returns the label above an ad in a news article, with a default if the server provides none. */
const labelOrUsual = (kind: "sticky" | "static") => articleAdLabel(kind) || undefined;

/** Renders the ad for a given slot of a news article. */
export function ArticleAd({ place, article, isFocused, onFailedToLoadAd }: ArticleAdProps) {
  const { text } = useTheme().mainTheme.colors;
  const page = { article, isFocused, onFailedToLoadAd };
  switch (place) {
    case "top":
      return (
        <ArticleBanner
          {...page}
          adUnitId={adUnitAds.newsArticleTop}
          sizes={adSizeTypes.topbanner}
          title={labelOrUsual("sticky")}
        />
      );
    case "footer":
      return (
        <ArticleBanner
          {...page}
          adUnitId={adUnitAds.newsArticleFoorter}
          sizes={adSizeTypes.midbanner}
          title={labelOrUsual("static")}
        />
      );
    case "weekend":
      return (
        <ArticleBanner
          {...page}
          adUnitId={adUnitAds.weekendArticleFooter}
          sizes={adSizeTypes.midbanner}
          title={labelOrUsual("static")}
          isMireloStyle
          titleColor={text.contentPhotoCaption}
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
      return <ArticleBanner {...page} adUnitId={slot} sizes={adSizesOf(format)} />;
    }
  }
}
