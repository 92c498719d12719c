import type { Page } from "playwright-core";
import { storiesOf } from "../../services/samples/stories";
import { type Opened, openApp } from "../../tests/harness";
import { logIn } from "../../tests/login";
import type { Measure } from "./measure";
import { onPhone } from "./reader";
import { benchScroll } from "./scrolling";

const RECENT = 150;
const SAVED = 300;
const PAGE = 20;
const TRADES = 300;
const HISTORY = "TransactionHistory?portfolioUrn=urn:portfolio:1&issueUrn=urn:issue:102";

/** The longest lists that a reader has. */
export async function benchLists(): Promise<Measure[]> {
  const reader = await openApp({ consent: true });
  await logIn(reader.page, "noor");
  return [
    ...(await scrollList(reader, "News/MostRecent", `${RECENT} recent articles`)),
    ...(await scrollList(reader, "Profile/Bookmarks", `${SAVED} saved articles`)),
    ...(await scrollList(reader, HISTORY, `${TRADES} transactions`)),
    ...(await scrollList(reader, "Portfolio?urn=urn:portfolio:2", "45 positions")),
  ];
}

async function scrollList(reader: Opened, path: string, what: string): Promise<Measure[]> {
  const show = async (page: Page) => {
    await lengthenLists(page);
    const address = new URL(path, reader.origin);
    address.searchParams.set("device", "phone");
    await page.goto(address.href);
    await page
      .getByTestId(/^(0timeline_cell_article|bookmark_article_cell_title)5$/)
      .or(page.getByText(/^(Transactiewaarde|Posities)$/))
      .first()
      .waitFor();
  };
  await show(reader.page);
  // Its first rows have come, with all that is kept ready below them.
  await reader.page.waitForTimeout(3000);
  return benchScroll({
    what,
    reader,
    open: async (prepare) => {
      const phone = await onPhone(reader.page.context());
      await prepare(phone.page);
      await show(phone.page);
      return phone;
    },
  });
}

type Feed = { feed: { urn: string }[] };

/** Repeats the sample articles, each time under numbers of their own. */
async function lengthenLists(page: Page): Promise<void> {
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
  await page.route(/transactionhistory\?/, async (route) => {
    const response = await route.fetch();
    const { transactions } = await response.json();
    const repeated = Array.from({ length: TRADES }, (_, index) => ({
      ...transactions[index % transactions.length],
      urn: `urn:transaction:9${index}`,
    }));
    await route.fulfill({ response, json: { transactions: repeated } });
  });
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
