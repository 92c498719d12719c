import { FundMapper } from "@/content/model/issue/FundMapper";
import { StockFundsMapper } from "@/content/model/issue/StockFundsMapper";
import { StockMarketIssueMapper } from "@/content/model/issue/StockMarketIssueMapper";
import { StockProgression } from "@/content/model/issue/StockProgression";
import { BuildConfig } from "@/core/config/buildConfig";
import { SearchDataMapper } from "@/search/model/SearchDataMapper";
import { GroupIssueValuesMapper } from "./GroupIssueValuesMapper";
import { MarketPersonalFeedMapper } from "./MarketPersonalFeedMapper";

beforeEach(() => {
  jest.spyOn(console, "log").mockImplementation();
});

const issue = {
  urn: "urn:issue:1",
  exchangeCode: "BRU",
  ticker: "ONE",
  values: { type: "INTRADAY", lastPrice: 10, dayChangePercentage: 0.11 },
};

describe("an issue", () => {
  test.each([
    ["no urn", { ...issue, urn: undefined }, "lost"],
    ["values without a type", { ...issue, values: { lastPrice: 1 } }, "lost"],
    ["no values", { ...issue, values: undefined }, "lost"],
    ["values that are null", { ...issue, values: null }, "lost"],
    ["statistics that are null", { ...issue, statistics: null }, "lost"],
    ["a full name that is null", { ...issue, fullName: null }, "lost"],
    ["a bid that is null", { ...issue, values: { ...issue.values, bid: null } }, "lost"],
    ["core data without a year", { ...issue, coreData: { urn: "x" } }, "lost"],
    ["paths that are null", { ...issue, paths: null }, "kept"],
    ["a text in its place", "urn:issue:1", "lost"],
    ["null in its place", null, "lost"],
    ["a list in its place", [issue], "lost"],
  ])("with %s is %s", (_name, json, fate) => {
    // The JSON round trip removes undefined fields, as in a real response.
    const list = JSON.parse(JSON.stringify([json, issue]));
    expect(StockMarketIssueMapper.mapArray(list)).toHaveLength(fate === "kept" ? 2 : 1);
    expect(Boolean(StockMarketIssueMapper.map(list[0], true))).toBe(fate === "kept");
  });

  test.each([
    [0.1, StockProgression.NONE],
    [0.11, StockProgression.INCREASE],
    [-0.1, StockProgression.NONE],
    [-0.1001, StockProgression.DECREASE],
    [undefined, StockProgression.NONE],
  ])("with a day change of %s has progression %s", (dayChangePercentage, progression) => {
    const values = { type: "x", ...(dayChangePercentage !== undefined && { dayChangePercentage }) };
    expect(StockMarketIssueMapper.map({ ...issue, values })?.values).toEqual({
      type: "x",
      progression,
      ...(dayChangePercentage !== undefined && { dayChangePercentage }),
    });
  });

  test("carries the articles of its own newspaper only, with images of any size", () => {
    const own = `urn:agencygroup:${BuildConfig.AGENCY.toLowerCase()}`;
    const url = "http://x/1?id=1&width=640&ratio=16:9&b=2";
    const articles = [
      { urn: "urn:article:1", title: "A", imageResolution: { url } },
      { urn: "urn:article:2" },
    ];
    const embedded = {
      recentArticles: [
        { agencyGroup: { urn: own }, articles },
        { agencyGroup: { urn: "urn:agencygroup:other" }, articles },
        { articles },
      ],
    };
    const lists = StockMarketIssueMapper.map({ ...issue, embedded })?.embedded?.recentArticles;
    expect(lists).toHaveLength(1);
    expect(lists?.[0].articles?.map((article) => article.mainImage)).toEqual([
      { url: "http://x/1?id=1&b=2", urn: "mainImage_urn:article:1" },
      { url: "", urn: "mainImage_urn:article:2" },
    ]);
  });
});

test("a figure that is null is missing", () => {
  const nulls = { lastPrice: null, previousPrice: null, dayChangePercentage: null };
  const records = [
    StockMarketIssueMapper.map({ ...issue, values: { type: "x", ...nulls, bid: { price: null } } }),
    GroupIssueValuesMapper.map({ results: [{ issueUrn: "a", fullNames: {}, ...nulls }] }),
    SearchDataMapper.map({ issues: [{ urn: "a", name: "a", price: null, percent: null }] }),
    MarketPersonalFeedMapper.map({ feed: [{ portfolio: { urn: "a", currentValue: null } }] }),
  ];
  for (const record of records) {
    expect(JSON.stringify(record)).toContain('"urn"');
    expect(JSON.stringify(record)).not.toContain("null");
  }
});

describe("funds", () => {
  const fund = (issueId: number, sponsored?: unknown, more = {}) => ({
    issueId,
    ...(sponsored !== undefined && { sponsored }),
    ...more,
  });
  const inBrand = (list: object[]) => ({ [BuildConfig.AGENCY]: list, vanta: list });

  test("are partners, ordinary, or neither", () => {
    const funds = inBrand([fund(1, true), fund(2, false), fund(3), fund(4, 1)]);
    expect(FundMapper.map({ ticker: "T", funds })).toEqual({
      partnerFunds: [fund(1, true)],
      funds: { ticker: "T", items: [fund(2, false)] },
    });
    const block = StockFundsMapper.map({ ticker: "T", funds });
    expect(block?.partnerFunds).toEqual([fund(1, true), fund(4, 1)]);
  });

  test("with the same id are merged, with the first one's position and the last one's data", () => {
    const list = [fund(1, false), fund(2, false), fund(1, false, { name: "new" })];
    expect(StockFundsMapper.map({ ticker: "T", funds: inBrand(list) })?.stockFunds).toEqual({
      ticker: "T",
      funds: [fund(1, false, { name: "new" }), fund(2, false)],
    });
  });

  test("that all belong to a sector are not listed as stock funds", () => {
    const list = [fund(1, false, { sector: "x" }), fund(2, true, { sector: "x" })];
    const block = StockFundsMapper.map({ ticker: "T", funds: inBrand(list) });
    expect(block?.stockFunds).toEqual({ funds: [] });
    expect(block?.partnerFunds).toHaveLength(1);
  });

  test("without a readable sector fail", () => {
    expect(() => FundMapper.map({ sector: null, funds: inBrand([]) })).toThrow();
    const answer = FundMapper.map({ sector: { "fr-BE": "énergie" }, funds: inBrand([]) });
    expect(answer?.funds.sector).toBe("");
    expect(FundMapper.map({ sector: {} })).toBeUndefined();
  });
});

describe("the overview", () => {
  const map = (...feed: unknown[]) => MarketPersonalFeedMapper.map({ feed });
  const article = { urn: "urn:article:1", title: "A" };
  const advertisement = { slot: "s", format: "topbanner", type: "google" };
  const block = { urn: "b", activeList: [] };

  test.each([
    [{ position: 3 }, ["noArticles"]],
    [{ position: "3" }, []],
    [{ position: 4 }, []],
    [{ position: 1, advertisement }, ["advertisement"]],
    [{ position: 1, advertisement: { ...advertisement, type: "direct" }, article }, []],
    [{ position: 1, article, blog: { urn: "b" } }, ["article"]],
    [{ position: 1, article: "", blog: { urn: "b" } }, ["blog"]],
    [{ position: 1, portfolio: {} }, ["portfolio"]],
    [{ position: 1, watchListItems: [] }, ["watchListItems"]],
    [{ position: 1, marketConfig: { items: [] } }, ["marketConfig"]],
    [{ position: 1, investorArticleBlock: block }, ["investorArticleBlock"]],
    [{ position: 1, investorArticleBlock: {} }, []],
    [{ position: 1, inspirationArticleBlock: block }, ["carousel"]],
  ])("maps %j to %j", (entry, types) => {
    expect(map(entry)?.marketPersonalFeed.map(({ type }) => type)).toEqual(types);
  });

  test.each([
    ["a missing list", () => MarketPersonalFeedMapper.map({})],
    ["a null entry", () => map({ position: 3 }, null)],
    ["a broken carousel", () => map({ position: 1, inspirationArticleBlock: {} })],
    ["a broken article", () => map({ position: 1, article: "text" })],
  ])("fails as a whole for %s", (_name, run) => {
    expect(run).toThrow();
  });

  test("checks the posts of its blog, and has their plain text", () => {
    const content = "<script>steal()</script><p>Up <b>2%</b></p>";
    const post = { urn: "urn:blogpost:1", paragraphs: [{ type: "text", content }] };
    const [item] = map({ position: 1, blog: { urn: "b", blogsPosts: [post] } })!.marketPersonalFeed;
    const [paragraph] = item.blog?.posts?.[0].paragraphs ?? [];
    expect(paragraph.content).not.toContain("script");
    expect(paragraph.originalContent).toBe("Up 2%");
  });

  test("shows the watchlist with the direction of the latest change", () => {
    const row = { issueUrn: "i", currency: "EUR", lastPrice: 3, fullName: "Name", up: false };
    const rows = [{ ...row, dayChangePercentage: 0.2 }, { issueUrn: "j" }];
    const items = map({ position: 1, watchListItems: rows })?.marketPersonalFeed[0].watchlistItems;
    expect(items?.[0]).toMatchObject({
      urn: "i",
      ticker: "",
      fullName: { _default: "Name" },
      dayChangePercentageIncrease: false,
      progression: StockProgression.INCREASE,
    });
    expect(items?.[1].progression).toBe(StockProgression.NONE);
  });
});
