import { gzipSync } from "node:zlib";
import type { Page } from "playwright-core";

/** The most that the script of the first load may weigh, in kB gzip, whatever the app can do. */
export const FIRST_LOAD = 500;

/** Notes in the page when its first story appears: comes before the page is opened. */
export const noteFirstStory = (page: Page) =>
  page.addInitScript(() => {
    const observer = new MutationObserver(() => {
      if (!document.querySelector('[data-testid*="article_cell_title"]')?.textContent) return;
      observer.disconnect();
      performance.mark("story");
    });
    observer.observe(document, { childList: true, subtree: true });
  });

/** The weight in kB gzip of all script that the page had asked for by then. */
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
