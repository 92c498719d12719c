import type { AspectRatio } from "@/core/config/images";
import type { EditorialArticle } from "./Embedded";

export enum ParagraphType {
  TEXT = "text",
  IMAGE = "image",
  CITATION = "citation",
  NUMBER_CITATION = "numbercitation",
  YOUTUBE = "youtube",
  // The blank is part of what the content API sends.
  APPLICATION_HOOK = " applicationHook",
  EDITORIAL_ARTICLE = "editorialArticle",
  TWEET = "tweet",
  RELATED_ARTICLES = "relatedArticles",
  SLIDER = "slider",
  ISSUE = "issue",
  HTML = "html",
  HEADING = "heading",
  INSETBOX = "insetbox",
  INLINE_STORY = "inlineStory",
  AUDIO = "audio",
  LOCATION = "location",
  URL_BLOCK = "urlblock",
  /** This one and BILLBOARD are places that the reader's page adds; the API never sends them. */
  VIDEO_AD = "videoAd",
  ADVERTISEMENT = "advertisement",
  BILLBOARD = "billboardAd",
  VIDEO = "video",
}

export enum ParagraphSubtype {
  BOX = "BOX",
}

export enum ParagraphTemplate {
  /** Drawn on a transparent background. */
  LARGE_BLANCO = "large-blanco",
}

/** The label of an HTML paragraph that opens the chat box. */
export const ChatboxParagraphLabel = "chatbox";

export type Paragraph = {
  key: string;
  type: ParagraphType;
  urn?: string;
  /** Ready to draw: HTML, plain text or an embedded object as JSON text. */
  content?: string | EditorialArticle;
  originalContent?: string | EditorialArticle;
  position?: string;
  aspectRatio?: AspectRatio;
  subtype?: string;
  label?: string;
  template?: ParagraphTemplate;
};
