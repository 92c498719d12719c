/*
 * Checks how article images become simple images: the caption, the trimmed URL, the choice of crop
 * and the choice of a teaser's main image. Most cases use the small `image` factory, and one maps
 * a whole sample article.
 */
import { oddAnswer } from "../../../../services/samples/oddCases";
import { AssetType } from "../article/Article";
import { ArticleMapper } from "../article/ArticleMapper";
import {
  describeImage,
  embeddedToSimpleImage,
  getAuthorImage,
  getMainImage,
  selectArticleImages,
} from "./images";
import type { EmbeddedImage } from "./SimpleImage";

/**
 * Trimming removes parameters that follow an ampersand. Here `&width=2` and `&ratio=3` go, while
 * `?ratio=1` stays because it follows the question mark.
 */
const url = "https://x.test/?ratio=1&width=2&ratio=3&id=4";
const image = (urn: string, more: Partial<EmbeddedImage> = {}): EmbeddedImage => ({
  urn,
  aspectRatios: { "0/0": [{ width: 1280, url }] },
  ...more,
});

// The space belongs to the caption, so it remains when there is no credit.
test.each([
  [{ caption: "Sea", credit: "Ada" }, "Sea © Ada"],
  [{ caption: "Sea" }, "Sea "],
  [{ credit: "Ada" }, "© Ada"],
  [{}, ""],
])("the caption of %j", (fields, caption) => {
  expect(embeddedToSimpleImage(image("a", fields))).toEqual({
    urn: "a",
    caption,
    aspectRatio: "0/0",
    url: "https://x.test/?ratio=1&id=4",
  });
});

test("an image without a caption still has a name", () => {
  expect(describeImage({ caption: "<p>Sea &amp; sand</p>" })).toBe("Sea & sand");
  // An empty caption falls back to the spoken word for a photo.
  expect(describeImage({ caption: "" })).toBe("Foto");
});

// The factory's images have just a "0/0" crop. A missing ratio, an empty list of sizes and an
// index past the last image all give undefined.
test("an image without a crop in the requested ratio is undefined", () => {
  expect(embeddedToSimpleImage(image("a"), "16/9")).toBeUndefined();
  expect(embeddedToSimpleImage(image("a", { aspectRatios: { "0/0": [] } }))).toBeUndefined();
  expect(getAuthorImage({ images: [image("a")] }, 1)).toBeUndefined();
  const world = { brand: "vanta", origin: "http://localhost", now: Date.now() } as const;
  const article = ArticleMapper.map(oddAnswer(world, "urn:article:99004"))!;
  // `getImages` leaves out images without a usable "0/0" crop and keeps the order of the others.
  expect(selectArticleImages(article).map(({ urn }) => urn)).toEqual([
    "urn:image:1",
    "urn:image:3",
  ]);
});

test("the main image is the cover, for investors the first image", () => {
  const video = { urn: "v", type: AssetType.VIDEO, coverUrn: "b" };
  const images = [image("a"), image("b")];
  expect(getMainImage(video, images)?.urn).toBe("b");
  expect(getMainImage(video, images, true)?.urn).toBe("a");
  // An empty cover URN falls back to the asset's own URN "v", which no image has.
  expect(getMainImage({ ...video, coverUrn: "" }, images)).toBeUndefined();
  expect(getMainImage(undefined, undefined, true)).toBeUndefined();
});
