import { type Browser, type BrowserContext, chromium, type Page } from "playwright-core";
import { findBrowser } from "./browser";
import { servePage } from "./pages/servePage";

const ROUNDS = 50;
/** Milliseconds within which a page is killed after it began to write. */
const LONGEST_LIFE = 250;

let browser: Browser;
let context: BrowserContext;
let openPage: () => Promise<Page>;

beforeAll(async () => {
  browser = await chromium.launch({ executablePath: findBrowser() });
});
afterAll(() => browser.close());
beforeEach(async () => {
  context = await browser.newContext();
  openPage = await servePage(context, "database");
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

/** Half of the pages are closed, the others lose their process. */
async function kill(page: Page, round: number): Promise<void> {
  if (round % 2) {
    const session = await context.newCDPSession(page);
    const crashed = new Promise((resolve) => page.once("crash", resolve));
    session.send("Page.crash").catch(() => {});
    await crashed;
  }
  await page.close();
}

test("killed in the middle of a write it loses nothing that was confirmed", async () => {
  let confirmed = 0;
  let stored = 0;
  for (let round = 0; round < ROUNDS; round++) {
    const page = await openPage();
    page.on("console", (message) => {
      const [, version] = /^confirmed (\d+)$/.exec(message.text()) ?? [];
      if (version) confirmed = Number(version);
    });
    if (round > 0) {
      const versions = await page.evaluate(() => window.database.readVersions());
      expect(versions).toHaveLength(1);
      stored = Number(versions[0]);
      expect(stored).toBeGreaterThanOrEqual(confirmed);
    }
    // The first round writes at least once, so that the others find something.
    const firstWrite = round === 0 && page.waitForEvent("console");
    await page.evaluate((next) => void window.database.writeVersions(next), stored + 1);
    await firstWrite;
    await new Promise((resolve) => setTimeout(resolve, Math.random() * LONGEST_LIFE));
    await kill(page, round);
  }
  expect(confirmed).toBeGreaterThan(10);
}, 300_000);
