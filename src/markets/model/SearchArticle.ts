import type { SimpleImage } from "@/content/model/media/SimpleImage";

/** A result of the website's article search, with the fields of a teaser. */
export type SearchArticle = {
  urn: string;
  timestamp: string;
  title: string;
  intro: string;
  url: string;
  /** The post's URN, if the URL points to a post of a live blog. */
  postUrn?: string;
  mainAssetUrl: string;
  mainImage: SimpleImage;
};
