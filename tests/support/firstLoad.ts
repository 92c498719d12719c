import { gzipSync } from "node:zlib";
import type { Page } from "playwright-core";

/** The size budget for the scripts that load before the first story appears, in kB after gzip. */
export const FIRST_LOAD = 500;

/** Sets a performance mark when the first story appears. Call it before opening the page. */
export const noteFirstStory = (page: Page) =>
  page.addInitScript(() => {
    const observer = new MutationObserver(() => {
      if (!document.querySelector('[data-testid*="article_cell_title"]')?.textContent) return;
      observer.disconnect();
      performance.mark("story");
    });
    observer.observe(document, { childList: true, subtree: true });
  });

/** Returns the size, in kB after gzip, of all scripts requested before the first story appeared. */
export async function weighFirstLoad(page: Page): Promise<number> {
  const scripts = await page.waitForFunction(() => {
    const story = performance.getEntriesByName("story").at(0);
    const files = performance.getEntriesByType("resource");
    return (
      story &&
      files
        .filter(({ name, startTime }) => /\.js(\?|$)/.test(name) && startTime < story.startTime)
        .map(({ name }) => name)
    );
  });
  const sizes = ((await scripts.jsonValue()) ?? []).map(async (address) => {
    const script = await (await fetch(address)).arrayBuffer();
    return gzipSync(Buffer.from(script)).length;
  });
  return (await Promise.all(sizes)).reduce((sum, size) => sum + size, 0) / 1000;
}
