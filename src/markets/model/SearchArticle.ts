import type { SimpleImage } from "@/content/model/media/SimpleImage";

/** One hit of the website's article search, as a teaser. */
export type SearchArticle = {
  urn: string;
  timestamp: string;
  title: string;
  intro: string;
  url: string;
  /** Set when the address points at a post of a live blog. */
  postUrn?: string;
  mainAssetUrl: string;
  mainImage: SimpleImage;
};
