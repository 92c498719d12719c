import type { Article } from "@/content/model/article/Article";
import type { Embedded } from "@/content/model/article/Embedded";
import type { Paragraph } from "@/content/model/article/Paragraph";

export type ParagraphProps = {
  paragraph: Paragraph;
  /** The embedded records, such as images and videos, that the paragraph can refer to. */
  embedded?: Embedded;
  /** The article URN that analytics reports for link clicks. Without it, clicks are not tracked. */
  urn?: string;
  /**
   * The URN of the article on screen. It differs from `urn` when the paragraph belongs to a second
   * article that is shown in a box inside the first.
   */
  articleUrn?: string;
  /** The URN of the live blog, if the paragraph belongs to a blog post. */
  blogArticleUrn?: string;
  /** The article that contains the paragraph, which is used for ad targeting. */
  article?: Article;
  /** Whether the paragraph's article is the one that is currently visible in the article swiper. */
  isSwiperFocused?: boolean;
  isInsetboxParagraph?: boolean;
  /** Whether the paragraph is rendered in the weekend article layout. */
  weekendArticle?: boolean;
  /**
   * Whether the decorative wave over a weekend article's image rises to the right, not the left.
   */
  inverted?: boolean;
  /** Whether this paragraph is the list of related articles that ends a weekend article. */
  isLastRelatedParagraphItem?: boolean;
  selectable?: boolean;
  index?: number;
  /** Called when a web view in the paragraph changes its height. */
  onLoad?: () => void;
};
