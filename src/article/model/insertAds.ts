import { type Paragraph, ParagraphType } from "@/content/model/article/Paragraph";

const OUTSTREAM: Paragraph = {
  key: "urn:advertisement:outstream",
  type: ParagraphType.VIDEO_AD,
  content: "",
};
const BILLBOARD: Paragraph = {
  key: "urn:advertisement:billboard",
  type: ParagraphType.BILLBOARD,
  content: "",
};
/** An article's large banner ad goes before the paragraph with this number, ignoring headings. */
const BILLBOARD_ITEM = 13;

const isHeading = (item?: Paragraph) => item?.type === ParagraphType.HEADING;

function insert(items: readonly Paragraph[], ad: Paragraph, position: number): Paragraph[] {
  return items.some(({ key }) => key === ad.key)
    ? [...items]
    : [...items.slice(0, position), ad, ...items.slice(position)];
}

/** Inserts two ad slots into an article: a video near the start and a large banner further down. */
export function insertAds(paragraphs: readonly Paragraph[] = []): Paragraph[] {
  if (paragraphs.length === 0) return [];
  const wanted = isHeading(paragraphs[2]) ? 2 : 3;
  const isLongEnough = paragraphs.length >= wanted;
  const items = insert(paragraphs, OUTSTREAM, isLongEnough ? wanted : paragraphs.length - 1);
  const before = items.filter((item) => !isHeading(item))[BILLBOARD_ITEM - 1];
  const place = before && items.findIndex(({ key }) => key === before.key);
  return insert(items, BILLBOARD, place ?? items.length - 1);
}
