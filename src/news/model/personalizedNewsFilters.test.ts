import type { BasedOnEnum } from "@/content/model/article/Article";
import type { NewsItem } from "@/content/model/feed/NewsItem";
import { FILTERS, filterNews } from "./personalizedNewsFilters";

const reasons = ["keyword", "portfolio", "watchlist", "recommended", "keyaccount_keyword", "new"];
const feed: NewsItem[] = [
  { urn: "none", position: 0 },
  ...reasons.map((reason) => ({
    urn: reason,
    position: 0,
    basedUpon: [reason as BasedOnEnum],
  })),
];

test.each([
  [["keywords", "portfolio", "watchlist", "recommended"], reasons.slice(0, 5)],
  [["watchlist"], ["watchlist", "keyaccount_keyword"]],
  [[], ["keyaccount_keyword"]],
])("the filters %j show the articles with the reasons %j", (on, shown) => {
  const filters = Object.fromEntries(FILTERS.map((filter) => [filter, on.includes(filter)]));
  expect(
    filterNews(feed, filters as Parameters<typeof filterNews>[1]).map(({ urn }) => urn),
  ).toEqual(shown);
});
