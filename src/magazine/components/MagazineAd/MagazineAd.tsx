import { ArticleBanner } from "@/article/components/ArticleAd/ArticleBanner";
import { adSizesOf, articleAdLabel } from "@/article/model/articleAds";
import type { Article } from "@/content/model/article/Article";
import { adSizeTypes, type EmbeddedAdvertisement } from "@/content/model/feed/Advertisement";
import { adUnitAds } from "@/teasers/model/adUnits";

const places = {
  top: () => ({
    adUnitId: adUnitAds.mireloArticleTop,
    sizes: adSizeTypes.topbanner,
    title: articleAdLabel("sticky"),
    isMireloStyle: true,
  }),
  footer: () => ({
    adUnitId: adUnitAds.mireloArticleFooter,
    sizes: adSizeTypes.midbanner,
    title: articleAdLabel("static"),
    isMireloStyle: true,
  }),
  billboard: () => ({ adUnitId: adUnitAds.mireloBillboard, sizes: adSizeTypes.billboard }),
  /** "outstream" is the slot of the full-width video ad between two paragraphs. */
  outstream: () => ({
    adUnitId: adUnitAds.mireloOutstream,
    sizes: ["fluid"],
    isMireloStyle: true,
    exludeFromPrebid: true,
  }),
};

type MagazineAdProps = {
  /** One of the article's fixed ad slots, or an ad that the editors embedded. */
  place: keyof typeof places | EmbeddedAdvertisement;
  article?: Article;
  /** Whether the article that contains the ad is visible. The default is true. */
  isFocused?: boolean;
};

/** Renders the ad for a given slot of a magazine article. */
export function MagazineAd({ place, ...page }: MagazineAdProps) {
  if (typeof place === "string") return <ArticleBanner {...page} {...places[place]()} />;
  if (!place.slot) return null;
  return (
    <ArticleBanner
      {...page}
      adUnitId={place.slot}
      sizes={adSizesOf(place.format)}
      title={articleAdLabel("static")}
    />
  );
}
