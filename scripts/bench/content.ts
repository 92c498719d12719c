import { chromium } from "playwright-core";
import { findBrowser } from "../../tests/support/browser";
import { servePage } from "../../tests/support/servePage";
import { type Measure, median } from "./measure";

const ROUNDS = 31;

/** Measures feed mapping and HTML sanitising in a browser without CPU throttling. */
export async function benchContent(): Promise<Measure[]> {
  const browser = await chromium.launch({ executablePath: findBrowser() });
  try {
    const open = await servePage(await browser.newContext(), "scripts/bench/pages/contentSpeed");
    const page = await open();
    const mapped = await page.evaluate((rounds) => window.contentSpeed.mapTimeline(rounds), ROUNDS);
    const validated = await page.evaluate(
      (rounds) => window.contentSpeed.validateHostileText(rounds),
      ROUNDS,
    );
    return [
      { name: "Map a timeline of 150 articles", measured: median(mapped), budget: 60, unit: "ms" },
      {
        name: "Clean a megabyte of hostile HTML",
        measured: median(validated),
        budget: 100,
        unit: "ms",
      },
    ];
  } finally {
    await browser.close();
  }
}
