import type { Page } from "playwright-core";
import { issues } from "../../services/samples/marketIssues";
import { quoteOf } from "../../services/samples/marketPrices";
import { storiesOf } from "../../services/samples/stories";

export const RECENT = 150;
export const SAVED = 300;
export const TRADES = 300;
export const FOLLOWED = 100;
export const MEMBERS = 60;
const PAGE = 20;

/** Intercepts responses to make the news, bookmark, market and transaction lists much longer. */
export async function lengthenLists(page: Page): Promise<void> {
  await lengthenNews(page);
  await lengthenBookmarks(page);
  await lengthenMarkets(page);
  await page.route(/transactionhistory\?/, async (route) => {
    const response = await route.fetch();
    const { transactions } = await response.json();
    const repeated = Array.from({ length: TRADES }, (_, index) => ({
      ...transactions[index % transactions.length],
      urn: `urn:transaction:9${index}`,
    }));
    await route.fulfill({ response, json: { transactions: repeated } });
  });
}

type Feed = { feed: { urn: string }[] };

/** Repeats the sample articles in the timeline, with new ids for each copy. */
async function lengthenNews(page: Page): Promise<void> {
  const repeat = ({ feed }: Feed, count: number): Feed["feed"] =>
    Array.from({ length: count }, (_, index) => {
      const copy = Math.floor(index / feed.length) + 1;
      const text = JSON.stringify(feed[index % feed.length]);
      return JSON.parse(text.replace(/"urn:article:(\d+)"/g, `"urn:article:${copy}$1"`));
    });
  await page.route(/feed\/article\?.*updatedAfter/, async (route) => {
    const response = await route.fetch();
    await route.fulfill({ response, json: { feed: repeat(await response.json(), RECENT) } });
  });
}

async function lengthenBookmarks(page: Page): Promise<void> {
  const ids = storiesOf("vanta", 0).map(({ id }) => id);
  const urnOf = (index: number) =>
    `urn:article:${Math.floor(index / ids.length) + 1}${ids[index % ids.length]}`;
  await page.route(/user\/current\/bookmark\?/, async (route) => {
    const response = await route.fetch();
    const { searchParams } = new URL(route.request().url());
    const start = Number(searchParams.get("page")) * PAGE;
    const bookmarks = Array.from(
      { length: Math.max(0, Math.min(PAGE, SAVED - start)) },
      (_, at) => ({
        urn: urnOf(start + at),
        type: "article",
        bookmarkedOn: "",
      }),
    );
    await route.fulfill({ response, json: { bookmarks } });
  });
  await page.route(/content\/article\/urn:article:/, async (route) => {
    const url = route.request().url();
    const [, copy, original] = /urn:article:(\d)(\d{5})\b/.exec(url) ?? [];
    if (!original) return route.continue();
    const response = await route.fetch({ url: url.replace(copy + original, original) });
    const text = await response.text();
    await route.fulfill({
      response,
      body: text.replaceAll(`urn:article:${original}`, `urn:article:${copy}${original}`),
    });
  });
}

/** Fills the market lists with copies of the sample shares, each with its own moving price. */
async function lengthenMarkets(page: Page): Promise<void> {
  const shares = issues.filter(({ kind, pinned }) => kind === "share" && !pinned);
  const listed = Array.from({ length: FOLLOWED }, (_, index) => {
    const share = shares[index % shares.length];
    const letter = "ABCDEF"[Math.floor(index / shares.length)];
    const name = `${share.names._default} ${letter}`;
    return { ...share, id: 7000 + index, ticker: `${share.ticker}${letter}`, name };
  });
  const urnOf = ({ id }: { id: number }) => `urn:issue:${id}`;
  await page.route(/portfolio\/watchlist\?/, (route) =>
    route.fulfill({
      json: {
        items: listed.map((issue) => ({
          urn: `urn:watchlistitem:${issue.id}`,
          issue: { urn: urnOf(issue) },
        })),
      },
    }),
  );
  await page.route(/issuevalue\?/, async (route) => {
    const { searchParams } = new URL(route.request().url());
    const asked = searchParams.get("issues")?.split(",");
    const found = asked
      ? listed.filter((issue) => asked.includes(urnOf(issue)))
      : listed.slice(0, MEMBERS);
    if (!found.length) return route.continue();
    const now = Date.now();
    const results = found.map((issue) => ({
      issueUrn: urnOf(issue),
      ticker: issue.ticker,
      ...quoteOf(issue, now),
      currency: issue.currency,
      updatedOn: new Date(now).toISOString(),
      fullNames: { _default: issue.name },
    }));
    await route.fulfill({ json: { results } });
  });
}
