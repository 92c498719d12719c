import type { Article } from "@/content/model/article/Article";
import { type Paragraph, ParagraphType } from "@/content/model/article/Paragraph";

type PlacedParagraph = {
  paragraph: Paragraph;
  /** The waves over the pictures rise to the right and to the left by turns. */
  inverted: boolean;
  /** The long read ends with these related articles. */
  isLastRelatedParagraphItem: boolean;
};

/** The paragraphs of a long read with what their look owes to their place. */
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

/** The articles to which a long read leads, in the order in which they were added to it. */
export function weekendReadMoreUrns({ paragraphs = [], embedded }: Article): string[] {
  const keys = paragraphs.flatMap(({ type, key }) =>
    type === ParagraphType.RELATED_ARTICLES ? key : [],
  );
  return (embedded?.relatedArticles ?? [])
    .filter(({ urn }) => keys.includes(urn))
    .flatMap(({ articles = [] }) => articles.map(({ urn }) => urn));
}
