import type { MarketFeedItem } from "../../model/MarketFeedItem";
import { MarketItemType } from "../../model/MarketItemType";
import { toEntries } from "./feedEntries";

const article = (position: number) =>
  ({
    position,
    type: MarketItemType.ARTICLE,
    article: { urn: `urn:article:${position}` },
  }) as MarketFeedItem;
const ad = { position: 22, type: MarketItemType.ADVERTISEMENT };

test.each([
  ["the first far enough down", [article(3), article(5), article(22), article(27)], [22]],
  ["none of an early feed", [article(3), article(19)], []],
  ["by place in the feed, not by position", [article(27), article(22)], [27]],
  ["an article, not the ad at its position", [ad, article(22)], [22]],
])("one article is big: %s", (_case, items, big) => {
  const shown = toEntries(items).filter(({ isBig }) => isBig);
  expect(shown.map(({ item }) => item.position)).toEqual(big);
});

test("a repeated position keeps the other rows' keys", () => {
  const keys = toEntries([article(3), article(3), ad, article(4)]).map(({ key }) => key);
  expect(keys).toEqual(["3_article", "3_article_1", "22_advertisement", "4_article"]);
});
