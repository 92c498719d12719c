import type { Article } from "@/content/model/article/Article";
import { type Paragraph, ParagraphType } from "@/content/model/article/Paragraph";

type PlacedParagraph = {
  paragraph: Paragraph;
  /**
   * Whether the decorative wave over an image is mirrored. The direction alternates between images.
   */
  inverted: boolean;
  /** Whether this paragraph lists related articles and is the last one of the article. */
  isLastRelatedParagraphItem: boolean;
};

/** Adds the style flags that depend on where each paragraph comes in a weekend article. */
export function weekendParagraphs(paragraphs: readonly Paragraph[] = []): PlacedParagraph[] {
  let inverted = false;
  return paragraphs.map((paragraph, index) => {
    const isImage = paragraph.type === ParagraphType.IMAGE;
    if (isImage) inverted = !inverted;
    return {
      paragraph,
      inverted: isImage && inverted,
      isLastRelatedParagraphItem:
        paragraph.type === ParagraphType.RELATED_ARTICLES && index === paragraphs.length - 1,
    };
  });
}

/** Returns the URNs of a weekend article's related articles, in the order that the server sent. */
export function weekendReadMoreUrns({ paragraphs = [], embedded }: Article): string[] {
  const keys = paragraphs.flatMap(({ type, key }) =>
    type === ParagraphType.RELATED_ARTICLES ? key : [],
  );
  return (embedded?.relatedArticles ?? [])
    .filter(({ urn }) => keys.includes(urn))
    .flatMap(({ articles = [] }) => articles.map(({ urn }) => urn));
}
