import { StockMarketIssueMapper } from "@/content/model/issue/StockMarketIssueMapper";
import { PortfolioDetailMapper, PortfolioMapper } from "@/portfolio/model/PortfolioMapper";
import { markets } from "../../../services/areas/markets.ts";
import { Control } from "../../../services/control.ts";
import { createReaders } from "../../../services/readers.ts";
import { GroupIssueValuesMapper } from "./GroupIssueValuesMapper";
import { MarketConfigMapper } from "./MarketConfigMapper";
import { MarketPersonalFeedMapper } from "./MarketPersonalFeedMapper";

type Handler = (request: object) => Promise<Record<string, unknown>>;

const handlers = new Map<string, Handler>();
const [noor] = createReaders();

/** Calls a handler of the local services directly, without a server. */
const answer = (path: string, request = {}) =>
  handlers.get(path)?.({ params: {}, query: {}, ...request });

beforeAll(async () => {
  const keep = (path: string, handler: Handler) => handlers.set(path, handler);
  const app = { get: keep, post() {}, patch() {}, delete() {} };
  await markets(app as never, {
    brand: "vanta",
    agencyGroup: "urn:agencygroup:vanta",
    originOf: () => "http://localhost",
    isSubscribed: () => true,
    isRevoked: () => false,
    visitorOf: () => noor,
    readerOf: () => noor,
    readers: [noor],
    control: new Control(),
  });
});

test("a share comes with prices, articles and funds", async () => {
  const json = await answer("/api/issue/detail/:urn", { params: { urn: "urn:issue:102" } });
  const issue = StockMarketIssueMapper.map(json);
  expect(issue?.embedded?.recentArticles?.[0].articles).toHaveLength(5);
  expect(issue?.funds?.partnerFunds).toHaveLength(3);
  expect(issue?.funds?.stockFunds.funds.length).toBeGreaterThan(0);
  expect(issue?.values.lastPrice).toBeGreaterThan(0);
});

test("every quote of a group maps", async () => {
  const query = { stockmarketgroup: "urn:stockmarketgroup:1" };
  expect(GroupIssueValuesMapper.map(await answer("/api/issuevalue", { query }))).toHaveLength(20);
});

test("the sample board has groups, and the sample overview has each kind of block", async () => {
  const params = { file: "marketConfigVanta.json" };
  const config = await answer("/static-config/:folder/:file", { params });
  expect(MarketConfigMapper.map(config)?.boardItems?.length).toBeGreaterThanOrEqual(4);
  const feed = MarketPersonalFeedMapper.map(await answer("/api/app/vanta-lumeo/feed/personalFeed"));
  expect(new Set(feed?.marketPersonalFeed.map(({ type }) => type)).size).toBe(8);
  expect(feed?.articles.length).toBeGreaterThan(20);
});

test("a portfolio's total is the sum of its positions, to the cent", async () => {
  const params = { urn: "urn:portfolio:2" };
  const query = { size: "100" };
  const json = await answer("/api/app/vanta-lumeo/portfolio/:urn", { params, query });
  const portfolio = PortfolioDetailMapper.map(json);
  const cents = (amount = 0) => Math.round(amount * 100);
  const sum = portfolio?.issues?.reduce((total, item) => total + cents(item.currentValue), 0);
  expect(sum).toBe(cents(portfolio?.performance.currentValue));
  const list = (await answer("/api/portfolio")) as { portfolios: unknown[] };
  expect(PortfolioMapper.mapArray(list.portfolios)).toHaveLength(6);
});
