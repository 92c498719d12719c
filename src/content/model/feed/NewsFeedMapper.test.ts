import { device } from "@/platform/system/device";
import { oddAnswer } from "../../../../services/samples/oddCases";
import { mostRead } from "../../../../services/samples/readerFeeds";
import { homeFeed } from "../../../../services/samples/wire";
import { NewsArticleFeedMapper } from "./NewsArticleFeedMapper";
import { getNewsFeedArticleUrns } from "./NewsFeed";
import { NewsFeedMapper } from "./NewsFeedMapper";
import type { NewsItem } from "./NewsItem";

const log = jest.spyOn(console, "log").mockImplementation(() => {});
beforeEach(() => log.mockClear());
afterEach(() => Object.assign(device, { isTablet: false }));

const world = { brand: "vanta", origin: "http://localhost", now: Date.now() } as const;

const changeTracking = { createdOn: "2026-12-24T10:00:00Z", updatedOn: "2026-12-24T11:00:00Z" };
const at = (position: number, more = {}, urn = `urn:article:${position}`) => ({
  position,
  urn,
  article: { urn, title: `Title ${position}`, changeTracking },
  ...more,
});

const mapFeed = (entries: unknown[], ignoreHeadlines = false) =>
  NewsFeedMapper.map({ feed: entries }, true, { ignoreHeadlines })!;

const brief = ({ position, type }: NewsItem) => `${position} ${type}`;
const kinds = (entries: unknown[], ignoreHeadlines = false) =>
  mapFeed(entries, ignoreHeadlines).newsFeed.newsItems.map(brief);

const live = at(5, { nodes: [{ urn: "urn:node:2970" }] }, "urn:blog:5");

test.each([
  [
    "phone",
    [at(1), at(5), at(6), at(7), at(16), at(17)],
    "5 bigNewsArticle, 6 bigArticle, 7 article, 16 bigArticle, 17 article",
  ],
  ["tablet", [at(1), at(5), at(6), at(7)], "5 tabletHide, 6 tabletRowArticle, 7 article"],
  ["phone", [at(1), at(5)], "5 bigNewsArticle"],
  ["tablet", [at(1), at(5)], "5 tabletHide"],
  ["phone", [at(1), live, at(6)], "5 liveBlog, 6 bigArticle"],
  ["tablet", [at(1), live, at(6)], "5 liveBlog, 6 tabletRowArticle"],
  ["phone", [at(1), at(1, {}, "urn:article:9"), at(2)], "1 headline, 2 article"],
  ["phone", [at(1), at(4, {}, "urn:blog:4")], "4 bigNewsBlog"],
  ["phone", [at(1), at(2, { extraParameters: { redirectUrl: "/x" } })], "2 multimedia"],
  ["phone", [at(1), at(2, { extraParameters: null })], "2 article"],
  ["phone", [at(1), { position: 2, urn: "urn:feed:recommendations" }], "2 recommendedNewsCarousel"],
])("a %s's layout", (name, entries, expected) => {
  Object.assign(device, { isTablet: name === "tablet" });
  expect(kinds(entries).join(", ")).toBe(expected);
});

test.each([0, 1])("recommendations at position %d leave the top story its place", (position) => {
  const { newsFeed } = mapFeed([at(position, {}, "urn:feed:recommendations"), at(1), at(2)]);
  expect(newsFeed.headline?.urn).toBe("urn:article:1");
  expect(newsFeed.newsItems.map(brief)).toEqual([
    `${position} recommendedNewsCarousel`,
    "2 article",
  ]);
});

test("the row of a tablet names both of its articles", () => {
  Object.assign(device, { isTablet: true });
  const { newsItems } = mapFeed([at(1), live, at(6)]).newsFeed;
  expect(newsItems[1].urnArray).toEqual(["urn:blog:5", "urn:article:6"]);
});

test("breaking news stands by position; what is too low keeps only its teaser", () => {
  const { newsFeed, articles } = mapFeed([-1, -5, -2, -8].map((position) => at(position)));
  expect(newsFeed.breaking.map(({ position }) => position)).toEqual([-1, -2, -5]);
  expect(articles).toHaveLength(4);
  expect(newsFeed.headline).toBeUndefined();
});

test("market news keep every item in the list", () => {
  expect(kinds([at(-3), at(1), at(4), at(20)], true)).toEqual([
    "-3 article",
    "1 article",
    "4 article",
    "20 bigArticle",
  ]);
});

test("the paper's home page maps with every kind of block", () => {
  const { newsFeed, articles, blogArticles } = NewsFeedMapper.map(homeFeed(world), false, {
    ignoreHeadlines: false,
  })!;
  expect(log).not.toHaveBeenCalled();
  expect(newsFeed.headline?.type).toBe("headline");
  const types = new Set(newsFeed.newsItems.map(({ type }) => type));
  for (const type of "advertisement html podcast articleBlock subfeed videoPlaylist cartoon liveBlog".split(
    " ",
  )) {
    expect(types).toContain(type);
  }
  // The feed must provide a teaser for every article that the reader can swipe to.
  const teasers = new Set([...articles, ...blogArticles].map(({ urn }) => urn));
  for (const urn of getNewsFeedArticleUrns(newsFeed)) expect(teasers).toContain(urn);
});

test.each([
  ["odd_empty", []],
  ["odd_mixed", ["5 articleBlock", "6 videoPlaylist", "8 cartoon"]],
  ["odd_no_feed", undefined],
  ["odd_null_embedded", undefined],
  ["odd_no_article", undefined],
  ["odd_no_active_list", undefined],
  ["odd_no_items", undefined],
])("the answer %s gives the items %j", (name, items) => {
  const answer = oddAnswer(world, `urn:homepage:${name}`);
  const mapped = NewsFeedMapper.map(answer, true, { ignoreHeadlines: false });
  expect(mapped?.newsFeed.newsItems.map(brief)).toEqual(items);
});

test.each([["text"], [[]], [{ feed: "text" }], [{ feed: {} }]])("%j is no feed", (answer) => {
  expect(NewsFeedMapper.map(answer, true, { ignoreHeadlines: false })).toBeUndefined();
});

test("the most read list fails with one bad entry", () => {
  const { feed } = mostRead(world);
  const mapped = NewsArticleFeedMapper.map({ feed })!;
  expect(mapped.newsArticles).toHaveLength(feed.length);
  expect(NewsArticleFeedMapper.map({})?.newsArticles).toEqual([]);
  const bad = { ...feed[0], embedded: null };
  expect(NewsArticleFeedMapper.map({ feed: [...feed, bad] }, true)).toBeUndefined();
});
