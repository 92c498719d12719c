import type { EmbeddedAdvertisement } from "../feed/Advertisement";
import type { StockMarketIssue } from "../issue/StockMarketIssue";
import type { PodcastClip } from "../media/Podcast";
import type { EmbeddedImage, SimpleImage } from "../media/SimpleImage";
import type { Video } from "../media/Video";
import type { ArticleTexts, Author } from "./Article";
import type { ParagraphTemplate } from "./Paragraph";

export type Location = {
  urn: string;
  longitude: number;
  latitude: number;
  title: string;
  city: string;
  country: string;
  formattedAddress: string;
  street: string;
  streetId: string;
  parentUrn?: string;
};

export type Citation = {
  urn: string;
  content: string;
  author?: string;
  function?: string;
  parentUrn?: string;
};

export type NumberCitation = {
  urn: string;
  number: string;
  title?: string;
  content?: string;
  parentUrn?: string;
};

export type ChangeTracking = { createdOn: string; updatedOn?: string; publishedOn?: string };

export type YouTubeVideo = {
  urn: string;
  code: string;
  embedUrl: string;
  caption?: string;
  parentUrn?: string;
  /** The playback position at which the video starts, in whole seconds. */
  startingPoint?: number;
  changeTracking?: ChangeTracking;
  thumbnails: { default: string; highQuality: string; maxRes: string };
};

export type Tweet = { urn: string; tweetId: string; parentUrn?: string };

export type Dossier = { urn: string; title: string; nodeUrn: string; parentUrn?: string };

export type Slider = {
  urn: string;
  title?: string;
  description?: string;
  interval?: number;
  dynamic?: boolean;
  autoStart?: boolean;
  images?: SimpleImage[];
};

export type Tool = {
  urn: string;
  name: string;
  urlType: string;
  thumbnail?: string;
  title?: string;
  callToAction?: string;
  description?: string;
  url?: string;
  lwWeight?: number;
  lwHeight?: number;
  htmlContent?: string;
  parentUrn?: string;
  changeTracking?: ChangeTracking;
};

export type Document = { caption: string; filename: string; url: string; parentUrn?: string };

export type EmbeddedHtml = {
  urn: string;
  html: string;
  label?: string;
  title?: string;
  template?: ParagraphTemplate;
  expiresOn?: string;
  parentUrn?: string;
  subtype?: string;
};

export type SimpleArticle = ArticleTexts & { urn: string };

export type RelatedArticles = { urn: string; articles?: { urn: string; title?: string }[] };

export type EditorialArticle = {
  urn: string;
  title: string;
  article: SimpleArticle;
  author: Author;
};

export type Insetbox = { urn: string; articleUrn: string };

export type InlineStory = { urn: string; articleUrn: string; label?: string };

export type Audio = { urn: string; sourceUrl?: string; caption?: string; clip?: PodcastClip };

export type Link = { urn?: string; url: string; title?: string; opensInNewTab?: boolean };

export type UrlBlock = { urn: string; urls?: Link[] };

/** The images, videos and other objects that an article's paragraphs refer to by URN. */
export type Embedded = {
  locations?: Location[];
  issues?: StockMarketIssue[];
  citations?: Citation[];
  numberCitations?: NumberCitation[];
  images?: EmbeddedImage[];
  youTubeVideos?: YouTubeVideo[];
  tweets?: Tweet[];
  dossiers?: Dossier[];
  sliders?: Slider[];
  tools?: Tool[];
  documents?: Document[];
  html?: EmbeddedHtml[];
  relatedArticles?: RelatedArticles[];
  editorialArticles?: EditorialArticle[];
  insetboxes?: Insetbox[];
  inlineStories?: InlineStory[];
  audio?: Audio[];
  urlBlocks?: UrlBlock[];
  advertisement?: EmbeddedAdvertisement[];
  videos?: Video[];
};
