import { NewsItemType } from "@/content/model/feed/NewsItemType";
import { arrangeItems } from "./arrangeItems";

const { ADVERTISEMENT, ARTICLE } = NewsItemType;

/** "a" is an article, "-" an ad. */
const page = (signs: string) =>
  [...signs].map((sign, index) => ({
    urn: sign === "a" ? `urn:article:${index}` : `ADVERTISEMENT_${index}`,
    type: sign === "a" ? ARTICLE : ADVERTISEMENT,
    position: index + 1,
  }));

test.each([
  ["a-aaaaaaa", "1 - 2/2 3/3 2/3"],
  ["aaaaaaa", "1 2/2 3/3 1/3"],
  // What stands between articles ends their row, and no article is lost.
  ["aa-aaaa-a", "1 1/2 - 3/3 1/3 - 1/3"],
  ["-a", "- 1"],
  ["", ""],
])("a tablet sets %s as %s", (signs, expected) => {
  const rows = arrangeItems(page(signs), true);
  const text = rows.map(({ items, columns }) => {
    if (items[0].type === ADVERTISEMENT) return "-";
    return columns === 1 ? "1" : `${items.length}/${columns}`;
  });
  expect(text.join(" ")).toBe(expected);
  expect(rows.flatMap(({ items }) => items)).toEqual(page(signs));
});

test("a phone sets every item in a row of its own", () => {
  expect(arrangeItems(page("a-aaa"), false).map(({ items }) => items.length)).toEqual([
    1, 1, 1, 1, 1,
  ]);
});
