import type { Embedded } from "../model/article/Embedded";

/** The new fields win, but the images of both stay: lists and pages bring different ones. */
function mergeEmbedded(stored: Embedded = {}, given: Embedded = {}): Embedded {
  const images = [...(stored.images ?? []), ...(given.images ?? [])];
  const texts = new Set(images.map((image) => JSON.stringify(image)));
  return { ...stored, ...given, images: [...texts].map((text) => JSON.parse(text)) };
}

/** The item with what its stored copy holds and a list leaves out: pictures, quotes, videos. */
export async function withStoredParts<Item extends { urn: string; embedded?: Embedded }>(
  item: Item,
  load: (urn: string) => Promise<Item | undefined>,
): Promise<Item> {
  // What cannot be read has nothing to add.
  const stored = await load(item.urn).catch(() => undefined);
  return stored ? { ...item, embedded: mergeEmbedded(stored.embedded, item.embedded) } : item;
}
