import { gzipSync } from "node:zlib";
import type { Page } from "playwright-core";

/** The most that the script of the first load may weigh, in kB gzip, whatever the app can do. */
export const FIRST_LOAD = 470;

/** The weight in kB gzip of all script that a page has asked for when its first story appears. */
export async function weighFirstLoad(page: Page): Promise<number> {
  const scripts = await page.waitForFunction(() => {
    const story = document.querySelector('[data-testid*="article_cell_title"]');
    if (!story?.textContent) return undefined;
    const files = performance.getEntriesByType("resource").map(({ name }) => name);
    return files.filter((name) => /\.js(\?|$)/.test(name));
  });
  const sizes = ((await scripts.jsonValue()) ?? []).map(async (address) => {
    const script = await (await fetch(address)).arrayBuffer();
    return gzipSync(Buffer.from(script)).length;
  });
  return (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0) / 1000;
}
