import { ArticleBanner } from "@/article/components/ArticleAd/ArticleBanner";
import type { Article } from "@/content/model/article/Article";
import { adSizeTypes, type EmbeddedAdvertisement } from "@/content/model/feed/Advertisement";
import { BuildConfig } from "@/core/config/buildConfig";
import { getAdvertisementLabel } from "@/teasers/model/adLabel";
import { adUnitAds } from "@/teasers/model/adUnits";

const getLabel = (kind: "sticky" | "static") =>
  getAdvertisementLabel(
    "advertisements.articleDetail.",
    `_${BuildConfig.AGENCY}app_article_${kind}_`,
  );

const sizesOf = (format = ""): readonly string[] | undefined =>
  new Map<string, readonly string[]>(Object.entries(adSizeTypes)).get(format);

const places = {
  top: () => ({
    adUnitId: adUnitAds.mireloArticleTop,
    sizes: adSizeTypes.topbanner,
    title: getLabel("sticky"),
    isMireloStyle: true,
  }),
  footer: () => ({
    adUnitId: adUnitAds.mireloArticleFooter,
    sizes: adSizeTypes.midbanner,
    title: getLabel("static"),
    isMireloStyle: true,
  }),
  billboard: () => ({ adUnitId: adUnitAds.mireloBillboard, sizes: adSizeTypes.billboard }),
  /** The video between two paragraphs, as wide as they are. */
  outstream: () => ({
    adUnitId: adUnitAds.mireloOutstream,
    sizes: ["fluid"],
    isMireloStyle: true,
    exludeFromPrebid: true,
  }),
};

type MagazineAdProps = {
  /** One of the page's own places, or one that the editors chose. */
  place: keyof typeof places | EmbeddedAdvertisement;
  article?: Article;
  /** Without it the page counts as the one in sight. */
  isFocused?: boolean;
};

/** Every advertisement of a magazine article. */
export function MagazineAd({ place, ...page }: MagazineAdProps) {
  if (typeof place === "string") return <ArticleBanner {...page} {...places[place]()} />;
  if (!place.slot) return null;
  return (
    <ArticleBanner
      {...page}
      adUnitId={place.slot}
      sizes={sizesOf(place.format)}
      title={getLabel("static")}
    />
  );
}
