import type { Embedded } from "../model/article/Embedded";
import type { EmbeddedImage } from "../model/media/SimpleImage";

/** The newer copy of an image wins in every field that it has. */
const mergeImage = (given: EmbeddedImage, stored: EmbeddedImage): EmbeddedImage => ({
  ...stored,
  ...given,
  caption: given.caption ?? stored.caption,
  credit: given.credit ?? stored.credit,
  aspectRatios: given.aspectRatios
    ? { ...stored.aspectRatios, ...given.aspectRatios }
    : stored.aspectRatios,
});

/** Merges embedded objects. New fields win, but the images of both are kept. */
function mergeEmbedded(stored: Embedded = {}, given: Embedded = {}): Embedded {
  const images = new Map(stored.images?.map((image) => [image.urn, image]));
  for (const image of given.images ?? []) {
    const known = images.get(image.urn);
    images.set(image.urn, known ? mergeImage(image, known) : image);
  }
  return { ...stored, ...given, images: [...images.values()] };
}

type Item = { readonly embedded?: Embedded };

/** Adds the stored images, quotes and videos that a list response leaves out of an item. */
export const withStoredParts = (item: Item, stored: Item): Item => ({
  ...item,
  embedded: mergeEmbedded(stored.embedded, item.embedded),
});
