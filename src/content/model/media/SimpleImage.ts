import type { AspectRatio } from "@/core/config/images";

/** An image as image views show it: one address, chosen from the sizes on offer. */
export type SimpleImage = {
  urn?: string;
  caption?: string;
  url: string;
  aspectRatio?: AspectRatio;
};

export type GalleryImage = SimpleImage & {
  /** The address is that of the one picture there is, not of many sizes. */
  standalone?: boolean;
};

type ImageSize = { width: number; url: string };

/** An image of an article with all its sizes, by the shape they were cut to. */
export type EmbeddedImage = {
  urn: string;
  name?: string;
  credit?: string;
  parentUrn?: string;
  caption?: string;
  aspectRatios?: Partial<Record<AspectRatio, ImageSize[]>>;
};
