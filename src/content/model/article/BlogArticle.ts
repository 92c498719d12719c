import type { SimpleImage } from "../media/SimpleImage";
import type { ArticleTexts, ArticleTimes, Asset, Node, Source, Tag } from "./Article";
import type { Embedded } from "./Embedded";
import type { Label } from "./Label";
import type { Paragraph } from "./Paragraph";

export type BlogPost = {
  urn: string;
  title?: string;
  agency?: string;
  status?: string;
  blogArticleUrn?: string;
  paragraphs?: Paragraph[];
  createdOn?: string;
  updatedOn?: string;
  publishedOn?: string;
};

/** A live blog post as it is listed in a teaser. */
export type TimelinePost = { urn: string; title?: string; createdOn?: string };

export type Headline = { urn: string; title?: string };

/** A live blog: an article made of a running list of posts. */
export type BlogArticle = ArticleTexts &
  ArticleTimes & {
    urn: string;
    agency?: string;
    language?: string;
    publishStatus?: string;
    archived?: boolean;
    articleType?: string;
    free?: boolean;
    commentEnabled?: boolean;
    mainAsset?: Asset;
    appearsOn?: unknown;
    tags?: Tag[];
    nodes?: Node[];
    internalAds?: { urn: string; type?: string; href?: string; agency?: string }[];
    source?: Source[];
    sources?: string[];
    badges?: Label[];
    paths?: { agencyGroupUrn?: string; path?: string }[];
    posts?: BlogPost[];
    /** Only blog teasers in feeds have timeline posts. */
    timelinePosts?: TimelinePost[];
    headlines?: Headline[];
    embedded?: Embedded;
    mainImage?: SimpleImage;
    shareUrl?: string;
  };
