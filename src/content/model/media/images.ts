import { AspectRatio } from "@/core/config/images";
import { copyTexts } from "@/core/mapping/copyTexts";
import { Mapper } from "@/core/mapping/Mapper";
import { copyObjectProperties } from "@/core/mapping/properties";
import { toText } from "@/core/mapping/toText";
import { spoken } from "@/design/texts/spoken";
import type { Article, Asset } from "../article/Article";
import type { Embedded, YouTubeVideo } from "../article/Embedded";
import { decodeHtml } from "../html/decodeHtml";
import { readPlainText } from "../html/readPlainText";
import type { EmbeddedImage, SimpleImage } from "./SimpleImage";

type AspectRatios = NonNullable<EmbeddedImage["aspectRatios"]>;

/** The aspect ratios to which the content API crops images. */
const ratios = [
  AspectRatio._0_0,
  AspectRatio._1_1,
  AspectRatio._3_1,
  AspectRatio._3_2,
  AspectRatio._4_3,
  AspectRatio._16_9,
] as const;

const AspectRatioMapper = new Mapper<{ width: number; url: string }>(
  "AspectRatioMapper",
  (json) => ({ ...copyObjectProperties(json, ["width"]), ...copyTexts(json, ["url"]) }),
);

const AspectRatiosMapper = new Mapper<AspectRatios>("AspectRatiosMapper", (json) =>
  Object.fromEntries(
    ratios
      .filter((ratio) => Object.hasOwn(json, ratio))
      .map((ratio) => [ratio, AspectRatioMapper.mapArray(json[ratio])]),
  ),
);

const decodeCaption = (caption: unknown) => decodeHtml(toText(caption) ?? "") || undefined;

export const EmbeddedImageMapper = new Mapper<EmbeddedImage>("EmbeddedImageMapper", (json) => ({
  ...copyTexts(json, ["urn"], ["name", "credit", "parentUrn"]),
  caption: decodeCaption(json.caption),
  aspectRatios: json.aspectRatios ? AspectRatiosMapper.map(json.aspectRatios) : undefined,
}));

/** Removes the ratio and width from an image URL, so that each view can request its own size. */
export const trimImageUrl = (url: string): string => url.replace(/&(?:ratio|width)=[^&]*/g, "");

export const SimpleImageMapper = new Mapper<SimpleImage>("SimpleImageMapper", (json) => {
  const [{ url }] = (json.aspectRatios as AspectRatios)[AspectRatio._0_0] ?? [];
  return { urn: toText(json.urn), caption: decodeCaption(json.caption), url: trimImageUrl(url) };
});

/** Returns an article image in the given aspect ratio, or undefined if it has no such crop. */
export function embeddedToSimpleImage(
  image: EmbeddedImage,
  aspectRatio: AspectRatio = AspectRatio._0_0,
): SimpleImage | undefined {
  const url = image.aspectRatios?.[aspectRatio]?.[0]?.url;
  if (!url) return undefined;
  const caption = image.caption ? `${image.caption} ` : "";
  const credit = image.credit ? `© ${image.credit}` : "";
  return { urn: image.urn, caption: caption + credit, aspectRatio, url: trimImageUrl(url) };
}

/** Returns what screen readers announce for an image that is the only content of a control. */
export const describeImage = ({ caption }: { caption?: string }): string =>
  readPlainText(caption) || spoken("photo");

export const getImages = (embedded?: Embedded): SimpleImage[] =>
  (embedded?.images ?? []).flatMap((image) => embeddedToSimpleImage(image) ?? []);

export const selectArticleImages = (article: Pick<Article, "embedded">): SimpleImage[] =>
  getImages(article.embedded);

export function getAuthorImage(
  embedded?: Pick<Embedded, "images">,
  index = 0,
): SimpleImage | undefined {
  const image = embedded?.images?.[index];
  return image && embeddedToSimpleImage(image);
}

/** Returns a teaser's image: the lead media's cover or, for investor articles, the first image. */
export function getMainImage(
  mainAsset: Asset | undefined,
  images: EmbeddedImage[] | undefined,
  isInvestor = false,
): SimpleImage | undefined {
  const coverUrn = mainAsset?.coverUrn || mainAsset?.urn;
  const image = isInvestor ? images?.[0] : images?.find(({ urn }) => urn === coverUrn);
  return image && embeddedToSimpleImage(image);
}

export const getMainVideo = (
  mainAsset: Asset | undefined,
  videos: YouTubeVideo[] | undefined,
): YouTubeVideo | undefined => videos?.find(({ urn }) => urn === mainAsset?.urn);
