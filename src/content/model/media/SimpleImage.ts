import type { AspectRatio } from "@/core/config/images";

/** An image with a single URL, chosen from the available sizes. */
export type SimpleImage = {
  urn?: string;
  caption?: string;
  url: string;
  aspectRatio?: AspectRatio;
};

export type GalleryImage = SimpleImage & {
  /** True if the image has only this one URL and no other sizes. */
  standalone?: boolean;
};

type ImageSize = { width: number; url: string };

/** An article image with all its sizes, grouped by aspect ratio. */
export type EmbeddedImage = {
  urn: string;
  name?: string;
  credit?: string;
  parentUrn?: string;
  caption?: string;
  aspectRatios?: Partial<Record<AspectRatio, ImageSize[]>>;
};
