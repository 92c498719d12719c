import type { BrowserContext, Page } from "playwright-core";
import { type AppOptions, type Opened, openApp } from "../../tests/support/harness";

/** A phone is about so many times slower than the machines that this runs on. */
export const SLOWNESS = 4;

declare global {
  interface Window {
    /** Milliseconds from the start of the page until the first story could be read. */
    homeTime?: number;
    shift: number;
  }
}

/** The loader of this script marks named functions so, also those that run in the page. */
const NAMING = "globalThis.__name = (named) => named";

/** Runs in the page before the app does. */
function watchStart() {
  window.shift = 0;
  new PerformanceObserver((list) => {
    for (const entry of list.getEntries() as (PerformanceEntry & {
      value: number;
      hadRecentInput: boolean;
    })[])
      if (!entry.hadRecentInput) window.shift += entry.value;
  }).observe({ type: "layout-shift", buffered: true });
  const timer = setInterval(() => {
    const title = document.querySelector('[data-testid*="article_cell_title"]');
    if (!title?.textContent || !title.checkVisibility()) return;
    clearInterval(timer);
    // The story is on screen only after the next frame.
    requestAnimationFrame(() =>
      setTimeout(() => {
        window.homeTime = performance.now();
        console.debug("Home stands");
      }),
    );
  }, 5);
}

/** A reader who has been here before: the home page is stored. */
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
  // The app stores what is on screen a moment later.
  await app.page.waitForTimeout(4000);
  return app;
}

/**
 * Listens instead of asking: the first question to a page brings along the browser driver's own
 * script, which takes a phone's processor some 80 ms of the start.
 */
const untilHome = (page: Page) =>
  page.waitForEvent("console", (message) => message.text() === "Home stands");

/** An empty page with a phone's processor. */
export async function onPhone(context: BrowserContext) {
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send("Emulation.setCPUThrottlingRate", { rate: SLOWNESS });
  await page.addInitScript(NAMING);
  return { page, session };
}

/** The page once more, on a phone. */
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
