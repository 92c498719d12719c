import type { NewsItem } from "@/content/model/feed/NewsItem";
import { NewsItemType } from "@/content/model/feed/NewsItemType";
import { arrangeNews } from "./arrangeNews";

const item = (urn: string, type: NewsItemType, rest: Partial<NewsItem> = {}): NewsItem => ({
  urn,
  position: 5,
  type,
  ...rest,
});
const article = item("urn:article:1", NewsItemType.ARTICLE);

test("a block leaves room below it unless a header follows", () => {
  const block = item("urn:articleblock:1", NewsItemType.ARTICLE_BLOCK);
  const opinions = item("urn:feed:opinion", NewsItemType.SUBFEED);
  const rows = arrangeNews([block, article, block, opinions, block]);
  expect(rows.map(({ paddingBottom }) => paddingBottom)).toEqual([24, 24, 0, 24, 24]);
  expect(rows.map(({ isAfterBlock }) => isAfterBlock)).toEqual([false, true, false, true, false]);
});

test("an article hidden for a tablet row is rendered alone if no row contains it", () => {
  const hidden = item("urn:article:7", NewsItemType.TABLET_HIDE);
  const pair = item("urn:article:8", NewsItemType.TABLET_ROW_ARTICLE, {
    urnArray: ["urn:article:7", "urn:article:8"],
  });
  const types = (items: NewsItem[]) => arrangeNews(items).map((row) => row.item.type);
  expect(types([hidden])).toEqual([NewsItemType.ARTICLE]);
  expect(types([hidden, pair])).toEqual([hidden.type, pair.type]);
});
