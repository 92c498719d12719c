import type { BrowserContext, Page } from "playwright-core";
import { type AppOptions, type Opened, openApp } from "../../tests/harness";

/** A phone is about so many times slower than the machines that this runs on. */
export const SLOWNESS = 4;

declare global {
  interface Window {
    /** Milliseconds from the start of the page until the first story could be read. */
    homeTime?: number;
    /** Milliseconds until the first story of the app itself, which the reader can open. */
    appTime?: number;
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
  // A page that is kept from the last visit stands in a closed part of the document.
  let kept: ShadowRoot | undefined;
  const { attachShadow } = Element.prototype;
  Element.prototype.attachShadow = function (init) {
    kept = attachShadow.call(this, init);
    return kept;
  };
  const showsStory = (part: ParentNode | undefined) => {
    const title = part?.querySelector('[data-testid*="article_cell_title"]');
    return Boolean(title?.textContent && title.checkVisibility());
  };
  // The next frame is the one that shows it.
  const afterFrame = (tell: () => void) => requestAnimationFrame(() => setTimeout(tell));
  let isKeptSeen = false;
  const timer = setInterval(() => {
    if (!isKeptSeen && showsStory(kept)) {
      isKeptSeen = true;
      afterFrame(() => {
        window.homeTime = performance.now();
      });
    }
    if (!showsStory(document)) return;
    clearInterval(timer);
    afterFrame(() => {
      window.appTime = performance.now();
      window.homeTime ??= window.appTime;
      console.debug("Home stands");
    });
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
  await app.page.waitForFunction(() => window.appTime);
  // What is on screen is stored a moment later, the look of the page only by a tab like any reader's.
  const tab = await app.page.context().newPage();
  await tab.goto(app.origin);
  await tab.waitForTimeout(4000);
  await tab.close();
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
