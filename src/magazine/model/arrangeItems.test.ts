import { NewsItemType } from "@/content/model/feed/NewsItemType";
import { arrangeItems } from "./arrangeItems";

const { ADVERTISEMENT, ARTICLE } = NewsItemType;

/** Builds feed items from a string in which "a" is an article and "-" is an ad. */
const page = (signs: string) =>
  [...signs].map((sign, index) => ({
    urn: sign === "a" ? `urn:article:${index}` : `ADVERTISEMENT_${index}`,
    type: sign === "a" ? ARTICLE : ADVERTISEMENT,
    position: index + 1,
  }));

test.each([
  ["a-aaaaaaa", "1 - 2/2 3/3 2/3"],
  ["aaaaaaa", "1 2/2 3/3 1/3"],
  // An ad between articles ends the current row of articles, and no article is dropped.
  ["aa-aaaa-a", "1 1/2 - 3/3 1/3 - 1/3"],
  ["-a", "- 1"],
  ["", ""],
])("a tablet arranges %s as %s", (signs, expected) => {
  const rows = arrangeItems(page(signs), true);
  const text = rows.map(({ items, columns }) => {
    if (items[0].type === ADVERTISEMENT) return "-";
    return columns === 1 ? "1" : `${items.length}/${columns}`;
  });
  expect(text.join(" ")).toBe(expected);
  expect(rows.flatMap(({ items }) => items)).toEqual(page(signs));
});

test("a phone puts every item in its own row", () => {
  expect(arrangeItems(page("a-aaa"), false).map(({ items }) => items.length)).toEqual([
    1, 1, 1, 1, 1,
  ]);
});
