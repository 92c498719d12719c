import type { AddressInfo } from "node:net";
import { createServices } from "../server.ts";
import { issueToken } from "../tokens.ts";

type Services = Awaited<ReturnType<typeof createServices>>;

let services: Services;
const reader = issueToken({ kind: "reader", readerId: 1001 }, 3600);
const visitor = issueToken({ kind: "client" }, 3600);

beforeEach(async () => {
  services = await createServices({ brand: "vanta", port: 0 });
});
afterEach(() => services.close());

async function send(method: string, path: string, body?: object, token = reader) {
  const { port } = services.server.address() as AddressInfo;
  const response = await fetch(`http://localhost:${port}${path}`, {
    method,
    headers: { authorization: `Bearer ${token}`, "content-type": "application/json" },
    body: body && JSON.stringify(body),
  });
  const text = await response.text();
  return { status: response.status, data: text ? JSON.parse(text) : undefined };
}
const get = async (url: string, token?: string) => (await send("GET", url, undefined, token)).data;

test("prices move, unless a test stops the market", async () => {
  const url = "/api/issuevalue?stockmarketgroup=urn:stockmarketgroup:1";
  const at = (time: number) => send("PUT", "/control/options", { "markets.time": time });
  await at(1_800_000_000_000);
  const first = await get(url);
  expect(first.results).toHaveLength(20);
  expect(await get(url)).toEqual(first);
  await at(1_800_000_015_000);
  const prices = (answer: typeof first) =>
    answer.results.map((quote: { lastPrice: number }) => quote.lastPrice);
  expect(prices(await get(url))).not.toEqual(prices(first));
});

test("a change of the watchlist shows after as many requests as ordered", async () => {
  const length = async () => (await get("/api/portfolio/watchlist")).items.length;
  const before = await length();
  await send("PUT", "/control/options", { "watchlist.lag": 1 });
  await send("POST", "/api/portfolio/watchlist/selection", { issueUrn: "urn:issue:120" });
  expect([await length(), await length()]).toEqual([before, before + 1]);
  expect(await get("/api/portfolio/watchlist", visitor)).toEqual({ items: [] });
});

test("a trade changes the position to the cent, and nobody sells what they lack", async () => {
  const { urn } = (await send("POST", "/api/portfolio", { name: "Proef", default: true })).data;
  const trade = (type: number, amount: number, issueExchangeRate: number, day: number) =>
    send("POST", `/api/portfolio/${urn}/transaction`, {
      issueUrn: "urn:issue:304",
      type,
      amount,
      issueExchangeRate,
      createdOn: new Date(Date.UTC(2026, 0, day)).toISOString(),
    });
  await trade(1, 3, 0.1, 1);
  await trade(1, 3, 0.2, 2);
  await trade(2, 2, 30, 3);
  expect((await trade(2, 5, 30, 4)).status).toBe(400);

  const portfolio = await get(`/api/app/vanta-lumeo/portfolio/${urn}?size=20&page=0`);
  // Four left at 25.00, bought for 0.15 on average.
  expect(portfolio).toMatchObject({ currentValue: 100, buyValue: 0.6, yieldValue: 99.4 });
  const { portfolios } = await get("/api/portfolio?extended=true");
  expect(portfolios.filter((each: { default: boolean }) => each.default)).toHaveLength(1);
  expect((await send("GET", "/api/portfolio", undefined, visitor)).status).toBe(403);

  // Bought in parts, sold at once: nothing is left, and nothing was lacking.
  for (const amount of [0.1, 0.2]) await trade(1, amount, 10, 5);
  expect((await trade(2, 4.3, 30, 6)).status).toBe(201);
  const sold = await get(`/api/app/vanta-lumeo/portfolio/${urn}`);
  expect(sold).toMatchObject({ currentValue: 0, issues: [] });
});

test.each([
  ["share", "waal"],
  ["fund", "toren"],
  ["option", "call"],
])("the search of portfolios finds a %s, with its quote", async (type, text) => {
  const { results } = await get(`/api/portfolio/issue/search?type=${type}&q=${text}`);
  expect(results.length).toBeGreaterThan(0);
  expect(results[0]).toMatchObject({ securityType: type });
  const quotes = await get(`/api/issuevalue?issues=${results[0].issueUrn}`);
  expect(quotes.results[0].lastPrice).toBeGreaterThan(0);
});
