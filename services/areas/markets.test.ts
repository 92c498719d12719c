/*
 * Tests the market endpoints over real HTTP, against a server that is started before each test and
 * closed after it. The tests talk to it through send and get, which add a token and parse the
 * JSON. Where time or delay matters, a test first sets an option through /control/options. The
 * portfolio tests each create their own portfolio, book trades with fixed dates, and compare the
 * resulting amounts to the cent.
 */
import type { FastifyInstance } from "fastify";
import { createServices } from "../server.ts";
import { issueToken } from "../tokens.ts";

/**
 * Replaced before each test, so helpers have to read it when they are called and not when the file
 * loads.
 */
let services: FastifyInstance;
const reader = issueToken({ kind: "reader", readerId: 1001 }, 3600);
const visitor = issueToken({ kind: "client" }, 3600);

beforeEach(async () => {
  // Port 0 lets the system pick a free port, which is why send takes the address from
  // listeningOrigin.
  services = await createServices({ brand: "vanta", port: 0 });
});
afterEach(() => services.close());

/**
 * Sends as the logged-in reader unless another token is given. An undefined token also selects
 * that default, which get relies on when it passes its own missing token along.
 */
async function send(method: string, path: string, body?: object, token = reader) {
  const response = await fetch(services.listeningOrigin + path, {
    method,
    headers: { authorization: `Bearer ${token}`, "content-type": "application/json" },
    body: body && JSON.stringify(body),
  });
  // An answer may have no body, such as the 204 after a deletion. JSON.parse would throw on the
  // empty text, so data is then undefined.
  const text = await response.text();
  return { status: response.status, data: text ? JSON.parse(text) : undefined };
}
const get = async (url: string, token?: string) => (await send("GET", url, undefined, token)).data;

test("prices change over time unless a test freezes the market clock", async () => {
  const url = "/api/issuevalue?stockmarketgroup=urn:stockmarketgroup:1";
  const at = (time: number) => send("PUT", "/control/options", { "markets.time": time });
  await at(1_800_000_000_000);
  const first = await get(url);
  expect(first.results).toHaveLength(20);
  // With the clock frozen, the whole answer has to be equal, including the updatedOn time that is
  // made from the same clock.
  expect(await get(url)).toEqual(first);
  // Moves the clock 15 seconds ahead, which has to be enough to change at least one of the twenty
  // prices.
  await at(1_800_000_015_000);
  const prices = (answer: typeof first) =>
    answer.results.map((quote: { lastPrice: number }) => quote.lastPrice);
  expect(prices(await get(url))).not.toEqual(prices(first));
});

test("a watchlist change appears after the configured number of requests", async () => {
  const length = async () => (await get("/api/portfolio/watchlist")).items.length;
  const before = await length();
  await send("PUT", "/control/options", { "watchlist.lag": 1 });
  await send("POST", "/api/portfolio/watchlist/selection", { issueUrn: "urn:issue:120" });
  // The two requests run one after the other. With a lag of 1, the first still gets the old list
  // and the second gets the new one.
  expect([await length(), await length()]).toEqual([before, before + 1]);
  expect(await get("/api/portfolio/watchlist", visitor)).toEqual({ items: [] });
});

test("a trade updates the position to the cent, and overselling is rejected", async () => {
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
  // Six shares cost 0.90 together, so selling two takes off a third of that, 0.30, and leaves four
  // shares that cost 0.60. The selling price of 30 does not affect the cost.
  await trade(2, 2, 30, 3);
  expect((await trade(2, 5, 30, 4)).status).toBe(400);

  const portfolio = await get(`/api/app/vanta-lumeo/portfolio/${urn}?size=20&page=0`);
  // The test portfolio now holds four shares, worth 25.00 each and bought for 0.15 on average.
  expect(portfolio).toMatchObject({ currentValue: 100, buyValue: 0.6, yieldValue: 99.4 });
  const { portfolios } = await get("/api/portfolio?extended=true");
  expect(portfolios.filter((each: { default: boolean }) => each.default)).toHaveLength(1);
  expect((await send("GET", "/api/portfolio", undefined, visitor)).status).toBe(403);

  // Shares bought in fractions can be sold all at once, without a rounding remainder.
  for (const amount of [0.1, 0.2]) await trade(1, amount, 10, 5);
  expect((await trade(2, 4.3, 30, 6)).status).toBe(201);
  const sold = await get(`/api/app/vanta-lumeo/portfolio/${urn}`);
  expect(sold).toMatchObject({ currentValue: 0, issues: [] });
});

test("a year of trading in three currencies adds up, whatever is sold, edited or deleted", async () => {
  const { urn } = (await send("POST", "/api/portfolio", { name: "Jaar" })).data;
  let month = 0;
  const trade = async (type: number, issue: number, amount: number, issueExchangeRate: number) => {
    // Every trade falls one month after the one before, from February on, so the order of booking
    // is also the order in time.
    month += 1;
    const createdOn = new Date(Date.UTC(2025, month, 1)).toISOString();
    const body = { issueUrn: `urn:issue:${issue}`, type, amount, issueExchangeRate, createdOn };
    const { status, data } = await send("POST", `/api/portfolio/${urn}/transaction`, body);
    expect(status).toBe(201);
    return { line: data.urn, body };
  };
  const cost = async () => (await get(`/api/app/vanta-lumeo/portfolio/${urn}`)).buyValue;
  const [euro, dollar, pence] = [304, 231, 222];

  const first = await trade(1, dollar, 3, 10.01);
  // Three at 10.01 dollars make 30.03, and 30.03 × 0.89 = 26.7267, which rounds to 26.73 euros.
  expect(await cost()).toBe(26.73);
  await trade(2, dollar, 1, 99);
  expect(await cost()).toBe(17.82);
  await trade(1, pence, 110, 455.5);
  // The pence add 110 × 455.5 × 0.0116 = 581.218, rounded to 581.22, to the 17.82 that was there.
  expect(await cost()).toBe(599.04);
  await trade(1, euro, 1, 0.01);
  await trade(1, euro, 2, 0.02);
  await trade(2, euro, 1, 30);
  // The euro shares cost 0.01 + 0.04 = 0.05. Selling one of three leaves two thirds of that, which
  // rounds to 0.03.
  expect(await cost()).toBe(599.07);
  await trade(2, euro, 2, 30);
  await trade(1, euro, 1, 5.55);
  expect(await cost()).toBe(604.59);

  const mend = (line: string, change: object) =>
    send("PATCH", `/api/portfolio/transaction/${line}`, { ...first.body, ...change });
  expect((await mend(first.line, { amount: 4 })).status).toBe(200);
  // Four at 10.01 less the one sold leave three, so the dollar part is 26.73 again: 26.73 + 581.22
  // + 5.55 = 613.50.
  expect(await cost()).toBe(613.5);
  // The server refuses to reduce the recorded purchase to half a share, because the portfolio's
  // later sale would then sell more than was held.
  expect((await mend(first.line, { amount: 0.5 })).status).toBe(400);
  // The answer is 400 and not 404, so this transaction does exist among the reader's own, but it
  // can't be changed this way.
  expect((await mend("urn:transaction:14", {})).status).toBe(400);
  expect(await cost()).toBe(613.5);

  const history = `/api/portfolio/${urn}/transactionhistory?issue=urn:issue:304`;
  const { transactions } = await get(history);
  expect(transactions.map(({ total }: { total: number }) => total)).toEqual([
    5.55, 60, 30, 0.04, 0.01,
  ]);
  await send("DELETE", `/api/portfolio/${urn}`);
  expect((await send("GET", history)).status).toBe(404);
});

test("a trade that is sent again is booked once, also a sale of all that was held", async () => {
  const { urn } = (await send("POST", "/api/portfolio", { name: "Dubbel" })).data;
  const trade = async (type: number, day: number) => {
    const { status, data } = await send("POST", `/api/portfolio/${urn}/transaction`, {
      issueUrn: "urn:issue:304",
      type,
      amount: 3,
      issueExchangeRate: 10,
      createdOn: new Date(Date.UTC(2026, 0, day)).toISOString(),
    });
    return [status, data.urn];
  };
  const held = async () => {
    const history = await get(`/api/portfolio/${urn}/transactionhistory?issue=urn:issue:304`);
    const { issues } = await get(`/api/app/vanta-lumeo/portfolio/${urn}`);
    return [history.transactions.length, issues[0]?.amount];
  };
  expect(await trade(1, 1)).toEqual(await trade(1, 1));
  expect(await held()).toEqual([1, 3]);
  await trade(1, 2);
  await trade(2, 3);
  expect(await held()).toEqual([3, 3]);
  // Booking the sale twice would sell more than was held and give a 400. The repeat has to return
  // the status and the urn of the first sale instead.
  expect(await trade(2, 4)).toEqual(await trade(2, 4));
  expect(await held()).toEqual([4, undefined]);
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
