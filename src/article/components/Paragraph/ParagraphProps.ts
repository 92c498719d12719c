import type { Article } from "@/content/model/article/Article";
import type { Embedded } from "@/content/model/article/Embedded";
import type { Paragraph } from "@/content/model/article/Paragraph";

export type ParagraphProps = {
  paragraph: Paragraph;
  /** The embedded records, such as images and videos, that the paragraph can refer to. */
  embedded?: Embedded;
  /** The URN with which link clicks are tracked. Without it, clicks are not tracked. */
  urn?: string;
  /** The URN of the open article, which differs from `urn` inside an inset box. */
  articleUrn?: string;
  /** The URN of the live blog, if the paragraph belongs to a blog post. */
  blogArticleUrn?: string;
  /** The article is used for ad targeting. */
  article?: Article;
  /** Whether the paragraph is on the swiper's current page. */
  isSwiperFocused?: boolean;
  isInsetboxParagraph?: boolean;
  /** Whether the paragraph is rendered in the weekend article layout. */
  weekendArticle?: boolean;
  /** Whether the wave shape over a weekend image rises to the right instead of the left. */
  inverted?: boolean;
  /** Whether this paragraph is the list of related articles that ends a weekend article. */
  isLastRelatedParagraphItem?: boolean;
  selectable?: boolean;
  index?: number;
  /** Called when a web view in the paragraph changes its height. */
  onLoad?: () => void;
};
