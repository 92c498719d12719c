import type { Embedded } from "../model/article/Embedded";

/** The new fields win, but the images of both stay: lists and pages bring different ones. */
function mergeEmbedded(stored: Embedded = {}, given: Embedded = {}): Embedded {
  const images = [...(stored.images ?? []), ...(given.images ?? [])];
  const texts = new Set(images.map((image) => JSON.stringify(image)));
  return { ...stored, ...given, images: [...texts].map((text) => JSON.parse(text)) };
}

type Item = { readonly embedded?: Embedded };

/** The item with what its stored copy holds and a list leaves out: pictures, quotes, videos. */
export const withStoredParts = (item: Item, stored: Item): Item => ({
  ...item,
  embedded: mergeEmbedded(stored.embedded, item.embedded),
});
