import type { BrowserContext, ConsoleMessage, Page } from "playwright-core";
import { closeAll, getBrowser } from "./support/harness";
import { servePage } from "./support/servePage";

/** The number of browser contexts that the database crash test runs in parallel. */
const READERS = 5;
const ROUNDS = 10;
/**
 * The indexes of the test rounds that crash the page (`CRASHES`) and close it (`CLOSES`). All other
 * rounds reload the page.
 */
const CRASHES = 3;
const CLOSES = 6;
/**
 * The maximum milliseconds between a page's first database write and the test killing that page.
 */
const LONGEST_LIFE = 250;

let context: BrowserContext;
let openPage: () => Promise<Page>;

afterAll(closeAll);
beforeEach(async () => {
  context = await (await getBrowser()).newContext();
  openPage = await servePage(context, "tests/support/pages/database");
});
afterEach(() => context.close());

test("the browser's own storage keeps every promise of the object database", async () => {
  const page = await openPage();
  expect(await page.evaluate(() => window.database.runSuite())).toEqual([]);
});

test("two tabs write and read the same objects", async () => {
  const [one, two] = [await openPage(), await openPage()];
  for (const [writer, reader] of [
    [one, two],
    [two, one],
    [one, two],
  ] as const) {
    const title = `Written at ${performance.now()}`;
    await writer.evaluate((text) => window.database.write(text), title);
    await reader.waitForFunction(
      (text) => window.database.read().then((read) => read === text),
      title,
    );
  }
});

/**
 * Interrupts a page that is writing to the database. Most test rounds just reload the page, because
 * closing or crashing it needs a new browser process, which is slow.
 */
async function kill(page: Page, round: number, openPage: () => Promise<Page>): Promise<Page> {
  if (round !== CRASHES && round !== CLOSES) {
    await page.reload();
    return page;
  }
  if (round === CRASHES) {
    const session = await page.context().newCDPSession(page);
    const crashed = new Promise((resolve) => page.once("crash", resolve));
    session.send("Page.crash").catch(() => {});
    await crashed;
  }
  await page.close();
  return openPage();
}

/**
 * Repeatedly starts database writes in a browser page, kills the page and checks the stored data.
 * Returns the number of writes that the page reported as complete.
 */
async function writeAndKill(openPage: () => Promise<Page>): Promise<number> {
  let confirmed = 0;
  let stored = 0;
  let page = await openPage();
  for (let round = 0; round < ROUNDS; round++) {
    const listen = (message: ConsoleMessage) => {
      const [, version] = /^confirmed (\d+)$/.exec(message.text()) ?? [];
      if (version) confirmed = Number(version);
    };
    page.on("console", listen);
    // The test lets the first page finish one database write, so that later pages find stored data.
    const firstWrite = round === 0 && page.waitForEvent("console");
    await page.evaluate((next) => void window.database.writeVersions(next), stored + 1);
    await firstWrite;
    await new Promise((resolve) => setTimeout(resolve, Math.random() * LONGEST_LIFE));
    const killed = page;
    page = await kill(page, round, openPage);
    killed.off("console", listen);

    const versions = await page.evaluate(() => window.database.readVersions());
    expect(versions).toHaveLength(1);
    stored = Number(versions[0]);
    expect(stored).toBeGreaterThanOrEqual(confirmed);
  }
  return confirmed;
}

test("killed in the middle of a write it loses nothing that was confirmed", async () => {
  const browser = await getBrowser();
  const readers = await Promise.all(Array.from({ length: READERS }, () => browser.newContext()));
  const opened = await Promise.all(
    readers.map((reader) => servePage(reader, "tests/support/pages/database")),
  );
  const confirmed = await Promise.all(opened.map(writeAndKill));
  // The test itself guarantees one write per browser context. The total must be well above that, to
  // show that the pages were really busy writing when they were killed.
  expect(confirmed.reduce((sum, count) => sum + count, 0)).toBeGreaterThan(2 * READERS);
  await Promise.all(readers.map((reader) => reader.close()));
}, 300_000);
