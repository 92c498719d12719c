import type { BrowserContext, Page } from "playwright-core";
import { type AppOptions, type Opened, openApp } from "../../tests/support/harness";

/**
 * The CPU throttling factor: a phone is about this many times slower than a developer's machine.
 */
export const SLOWNESS = 4;

declare global {
  interface Window {
    /**
     * The milliseconds from the start of the page load until the home page showed its first story.
     */
    homeTime?: number;
    shift: number;
  }
}

/** tsx wraps named functions in a `__name` helper, so functions sent to the page need it too. */
const NAMING = "globalThis.__name = (named) => named";

/**
 * Runs in the browser before the app starts, and records layout shifts and the time at which the
 * home page shows its first story.
 */
function watchStart() {
  window.shift = 0;
  new PerformanceObserver((list) => {
    for (const entry of list.getEntries() as (PerformanceEntry & {
      value: number;
      hadRecentInput: boolean;
    })[])
      if (!entry.hadRecentInput) window.shift += entry.value;
  }).observe({ type: "layout-shift", buffered: true });
  // The timer runs right after the frame that paints the home page's first story.
  requestAnimationFrame(function check() {
    const title = document.querySelector('[data-testid*="article_cell_title"]');
    if (title?.textContent && title.checkVisibility())
      setTimeout(() => {
        window.homeTime = performance.now();
        console.debug("Home stands");
      });
    else requestAnimationFrame(check);
  });
}

/** Opens the app as a returning reader, whose home page is already stored on the device. */
export async function openReader(before?: AppOptions["before"]): Promise<Opened> {
  const app = await openApp({
    consent: true,
    before: async (opened) => {
      await opened.page.addInitScript(NAMING);
      await opened.page.addInitScript(watchStart);
      await before?.(opened);
    },
  });
  await app.page.waitForFunction(() => window.homeTime);
  // The benchmark waits here, because the app saves the home page to storage after a short delay.
  await app.page.waitForTimeout(4000);
  return app;
}

/**
 * Waits for the console message that reports the home page as visible. Waiting for an element
 * instead would inject Playwright's own script, which adds about 80 ms to the measured startup.
 */
const untilHome = (page: Page) =>
  page.waitForEvent("console", (message) => message.text() === "Home stands");

/** Opens an empty page whose CPU is throttled to a phone's speed. */
export async function onPhone(context: BrowserContext) {
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send("Emulation.setCPUThrottlingRate", { rate: SLOWNESS });
  await page.addInitScript(NAMING);
  return { page, session };
}

/**
 * Reopens the app in a new browser page with a throttled CPU, and waits until the home page shows
 * its first article.
 */
export async function reopen(
  { page: first, origin }: Pick<Opened, "page" | "origin">,
  prepare?: (page: Page) => unknown,
) {
  const { page, session } = await onPhone(first.context());
  await page.addInitScript(watchStart);
  await prepare?.(page);
  const home = untilHome(page);
  await page.goto(origin);
  await home;
  return { page, session };
}
