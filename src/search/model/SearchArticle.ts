import type { SimpleImage } from "@/content/model/media/SimpleImage";

/** A result of the website's article search, with the fields needed to render an article teaser. */
export type SearchArticle = {
  urn: string;
  timestamp: string;
  title: string;
  intro: string;
  url: string;
  /** The URN of a live blog post, if the search result links to one. */
  postUrn?: string;
  mainAssetUrl: string;
  mainImage: SimpleImage;
};
