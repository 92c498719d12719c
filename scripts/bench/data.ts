import { chromium } from "playwright-core";
import { findBrowser } from "../../tests/browser";
import { servePage } from "../../tests/pages/servePage";
import { type Measure, median } from "./measure";

const ROUNDS = 30;

/** The object database in a browser at full speed. */
export async function benchData(): Promise<Measure[]> {
  const browser = await chromium.launch({ executablePath: findBrowser() });
  try {
    const open = await servePage(await browser.newContext(), "databaseSpeed");
    const page = await open();
    const stored = await page.evaluate((rounds) => window.speed.storeFeeds(rounds), ROUNDS);
    await page.close();

    const reopened = await open();
    const read = await reopened.evaluate(() => window.speed.readArticles(150));
    const cold = await (await open()).evaluate(() => window.speed.readFeed());
    console.log(cold, Math.max(...stored), Math.max(...read));
    return [
      { name: "Store a feed of 150 articles", measured: median(stored), budget: 150, unit: "ms" },
      { name: "Read a stored article", measured: median(read), budget: 1, unit: "ms" },
    ];
  } finally {
    await browser.close();
  }
}
