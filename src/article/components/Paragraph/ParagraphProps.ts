import type { Article } from "@/content/model/article/Article";
import type { Embedded } from "@/content/model/article/Embedded";
import type { Paragraph } from "@/content/model/article/Paragraph";

export type ParagraphProps = {
  paragraph: Paragraph;
  /** The objects that the paragraph may name. */
  embedded?: Embedded;
  /** What the clicks on links are reported with; without it they are not reported. */
  urn?: string;
  /** The article being read; an inset box shows the paragraphs of another one. */
  articleUrn?: string;
  /** Of a live blog's post. */
  blogArticleUrn?: string;
  /** For the choice of advertisements. */
  article?: Article;
  /** The page is the one in sight. */
  isSwiperFocused?: boolean;
  isInsetboxParagraph?: boolean;
  /** In the weekend's long-read layout. */
  weekendArticle?: boolean;
  /** The wave over a weekend picture rises to the right. */
  inverted?: boolean;
  /** The related articles with which a long read ends. */
  isLastRelatedParagraphItem?: boolean;
  selectable?: boolean;
  index?: number;
  /** A web page in the paragraph has got another height. */
  onLoad?: () => void;
};
