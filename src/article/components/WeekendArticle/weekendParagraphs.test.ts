import { type Paragraph, ParagraphType } from "@/content/model/article/Paragraph";
import { weekendParagraphs, weekendReadMoreUrns } from "./weekendParagraphs";

const { IMAGE, RELATED_ARTICLES, TEXT } = ParagraphType;
const paragraphs = (...types: ParagraphType[]): Paragraph[] =>
  types.map((type, index) => ({ type, key: `urn:${index}`, content: "" }));

test("every other picture is inverted, whatever stands between them", () => {
  const placed = weekendParagraphs(paragraphs(IMAGE, TEXT, TEXT, IMAGE, TEXT, IMAGE));
  expect(placed.map(({ inverted }) => inverted)).toEqual([true, false, false, false, false, true]);
});

test("related articles are flagged as last only in the final paragraph", () => {
  const placed = weekendParagraphs(paragraphs(RELATED_ARTICLES, TEXT, RELATED_ARTICLES));
  expect(placed.map((item) => item.isLastRelatedParagraphItem)).toEqual([false, false, true]);
  const [only] = weekendParagraphs(paragraphs(TEXT));
  expect(only.isLastRelatedParagraphItem).toBe(false);
});

test("only the related articles that a paragraph refers to are prefetched", () => {
  const group = (urn: string, ...urns: string[]) => ({
    urn,
    articles: urns.map((it) => ({ urn: it })),
  });
  const relatedArticles = [
    group("urn:2", "c"),
    group("urn:9", "x"),
    { urn: "urn:1" },
    group("urn:0", "a", "b"),
  ];
  const article = {
    urn: "urn:article:1",
    title: "",
    paragraphs: paragraphs(RELATED_ARTICLES, RELATED_ARTICLES, RELATED_ARTICLES),
    embedded: { relatedArticles },
  };
  expect(weekendReadMoreUrns(article)).toEqual(["c", "a", "b"]);
});
