import { type Paragraph, ParagraphType } from "@/content/model/article/Paragraph";
import { insertAds } from "./insertAds";

const letters = { t: ParagraphType.TEXT, h: ParagraphType.HEADING };

const paragraphs = (kinds: string): Paragraph[] =>
  [...kinds].map((kind, index) => ({ key: `${index}`, type: letters[kind as "t" | "h"] }));

const write = (items: Paragraph[]) =>
  items
    .map(({ type }) => {
      if (type === ParagraphType.VIDEO_AD) return "O";
      if (type === ParagraphType.BILLBOARD) return "B";
      return type === ParagraphType.HEADING ? "h" : "t";
    })
    .join("");

test.each([
  ["", ""],
  ["t", "OBt"],
  ["tt", "tOBt"],
  ["tththt", "ttOhthBt"],
  ["ttthtt", "tttOhtBt"],
  ["t".repeat(20), `tttO${"t".repeat(8)}B${"t".repeat(9)}`],
  ["th".repeat(10), `thtO${"ht".repeat(8)}Bh`],
])("%s becomes %s, also the second time", (given, expected) => {
  const once = insertAds(paragraphs(given));
  expect(write(once)).toBe(expected);
  expect(insertAds(once)).toEqual(once);
});
