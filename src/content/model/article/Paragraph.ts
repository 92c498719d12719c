import type { AspectRatio } from "@/core/config/images";
import type { EditorialArticle } from "./Embedded";

export enum ParagraphType {
  TEXT = "text",
  IMAGE = "image",
  CITATION = "citation",
  NUMBER_CITATION = "numbercitation",
  YOUTUBE = "youtube",
  // The leading space is not a typo: the content API sends the paragraph type this way.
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
  /** The article screen inserts VIDEO_AD and BILLBOARD paragraphs; the API never sends them. */
  VIDEO_AD = "videoAd",
  ADVERTISEMENT = "advertisement",
  BILLBOARD = "billboardAd",
  VIDEO = "video",
}

export enum ParagraphSubtype {
  BOX = "BOX",
}

export enum ParagraphTemplate {
  /** An HTML paragraph with this template is rendered on a transparent background. */
  LARGE_BLANCO = "large-blanco",
}

/**
 * On Android, an article's HTML paragraph with this `label` is rendered as a button that opens the
 * embedded chat.
 */
export const ChatboxParagraphLabel = "chatbox";

export type Paragraph = {
  key: string;
  type: ParagraphType;
  urn?: string;
  /**
   * An article paragraph's content, ready to render: HTML, plain text or an object as JSON text.
   */
  content?: string | EditorialArticle;
  originalContent?: string | EditorialArticle;
  position?: string;
  aspectRatio?: AspectRatio;
  subtype?: string;
  label?: string;
  template?: ParagraphTemplate;
};
