import { ArticleFeedMapper } from "./ArticleFeedMapper";

const article = (urn?: string) => ({ ...(urn && { urn }), content: { main: { title: "Titel" } } });
const mapEntries = (...feed: unknown[]) => ArticleFeedMapper.map({ feed }, true);

beforeEach(() => jest.spyOn(console, "log").mockImplementation(() => undefined));

test("a page keeps its supported items in order and stores only articles", () => {
  const feed = mapEntries(
    null,
    { position: 1, article: article("urn:article:1") },
    { position: 2, advertisement: { slot: "/1/a", format: "topbanner", type: "direct" } },
    { position: 3, advertisement: { slot: "/1/a", format: "topbanner", type: "google" } },
    { position: 4, html: "<p>", article: article("urn:article:2") },
    { position: 5, article: article("urn:blog:3") },
    { position: 6, article: article() },
    {
      position: 7,
      urn: "urn:feed:car",
      feed: {
        name: "Auto's",
        taxonomy: { urn: "urn:taxonomy-topic:181" },
        items: [{ ...article("urn:article:4"), position: 1 }],
      },
    },
    {
      position: 8,
      urn: "urn:articleblock:1",
      articleBlock: {
        baseline: "Onder",
        activeList: [
          { position: 1 },
          { urn: "urn:blog:5", position: 2, article: article("urn:blog:5") },
          { urn: "urn:article:6", position: 3, article: article("urn:article:6") },
        ],
      },
    },
    { position: 9, hologram: {} },
  );
  expect(feed?.newsItems.map(({ urn, type }) => `${type} ${urn}`)).toEqual([
    "article urn:article:1",
    "advertisement ADVERTISEMENT_3",
    "html HTML_4",
    "article urn:blog:3",
    "subfeed urn:feed:car",
    "articleBlock urn:articleblock:1",
  ]);
  expect(feed?.articles.map(({ urn }) => urn)).toEqual([
    "urn:article:1",
    "urn:article:4",
    "urn:article:6",
  ]);
  const [subFeed, block] = feed?.newsItems.slice(-2) ?? [];
  expect(subFeed.subFeed).toMatchObject({ name: "Auto's", taxonomyUrn: "urn:taxonomy-topic:181" });
  expect(block.articleBlock).toMatchObject({ subtitle: "Onder", baseline: "Onder" });
  expect(block.articleBlock?.newsItems).toHaveLength(2);
});

test("a teaser does not overwrite fields that only the full article has", () => {
  const [teaser] = mapEntries({ position: 1, article: article("urn:article:1") })?.articles ?? [];
  expect(teaser).not.toHaveProperty("shareUrl");
  expect(teaser).not.toHaveProperty("authors");
});

test.each([
  ["a breaking entry without article", { position: 1, breaking: true }],
  ["a sub-feed without items", { position: 1, feed: { name: "Leeg" } }],
  ["a block without list", { position: 1, articleBlock: { title: "Leeg" } }],
  [
    "a listed entry without article",
    { position: 1, articleBlock: { activeList: [{ urn: "urn:article:1" }] } },
  ],
])("%s fails the page", (_name, entry) => {
  expect(mapEntries({ position: 0, article: article("urn:article:1") }, entry)).toBeUndefined();
});
