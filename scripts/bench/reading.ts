import type { CDPSession, Page } from "playwright-core";
import { namedStory } from "../../services/samples/stories";
import type { Opened } from "../../tests/harness";
import { compare, type Measure, median } from "./measure";
import { onPhone, openReader, reopen } from "./reader";

const BLOCKS = 100;
const ROUNDS = 5;
/** On the home page, open to every reader, and each read for the first time. */
const ARTICLES = [12002, 10302, 10501, 10801, 10805];
const PICTURE_DELAY = 1500;
/** Browsers tell of no task that takes fewer milliseconds. */
const SHORTEST_LONG_TASK = 50;

declare global {
  interface Window {
    covered?: number;
    readable?: number;
    frameTimes: number[];
    longest: number;
    switched?: number;
  }
}

/** What a reader does once the home page is there, in the production build. */
export async function benchReading(barePage: number): Promise<Measure[]> {
  const reader = await openReader();
  const articles = median(await timeArticles(reader));
  const tabs = median(await timeTabs(reader));
  await reader.page.context().close();
  return [
    compare("Article text once the page has settled", articles, 1, barePage, "bare page"),
    compare("Back to a visited tab", tabs, 0.5, barePage, "bare page"),
    ...(await scroll()),
    {
      name: "Layout shift with late pictures",
      measured: await measureShift(),
      budget: 0.1,
      unit: "",
    },
  ];
}

/** Milliseconds from the moment that the article's page covers the home page until its text. */
async function timeArticles(reader: Opened): Promise<number[]> {
  const times: number[] = [];
  for (const id of ARTICLES) {
    const { page } = await reopen(reader);
    const link = page.getByText(namedStory("vanta", id).title).first();
    await link.scrollIntoViewIfNeeded();
    await page.evaluate(() => {
      const timer = setInterval(() => {
        const { innerWidth, innerHeight } = window;
        const middle = document.elementFromPoint(innerWidth / 2, innerHeight / 2);
        const isCovered = !middle?.closest('[data-testid="newsnews_flat_list"]');
        if (isCovered) window.covered ??= performance.now();
        if (!document.querySelector('[data-testid="article_text"]')?.textContent) return;
        clearInterval(timer);
        requestAnimationFrame(() => setTimeout(() => (window.readable = performance.now())));
      }, 5);
    });
    await link.click();
    await page.waitForFunction(() => window.readable);
    times.push(await page.evaluate(() => window.readable! - window.covered!));
    await page.close();
  }
  return times;
}

/** Milliseconds from the press on the tab until the frame with the news. */
async function timeTabs(reader: Opened): Promise<number[]> {
  const { page } = await reopen(reader);
  const news = page.getByTestId("newsnews_flat_list");
  const times: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    await page.getByTestId("tabbar_market").click();
    await news.waitFor({ state: "hidden" });
    await page.waitForTimeout(500);
    await page.evaluate(() => {
      window.switched = undefined;
      document.addEventListener(
        "click",
        ({ timeStamp }) => {
          const timer = setInterval(() => {
            const list = document.querySelector('[data-testid="newsnews_flat_list"]');
            if (!list?.checkVisibility({ visibilityProperty: true })) return;
            clearInterval(timer);
            requestAnimationFrame(() =>
              setTimeout(() => (window.switched = performance.now() - timeStamp)),
            );
          }, 1);
        },
        { capture: true, once: true },
      );
    });
    await page.getByTestId("tabbar_news").click();
    await page.waitForFunction(() => window.switched);
    times.push(await page.evaluate(() => window.switched!));
  }
  await page.close();
  return times;
}

/** Down a long home page, and by turns down a copy of it in which no script runs. */
async function scroll(): Promise<Measure[]> {
  const reader = await openReader(({ page }) => lengthenHome(page));
  const photograph = await takePhotograph(reader);
  const showPhotographs = (page: Page) =>
    page.route("**/images/**", (route) =>
      route.fulfill({ contentType: "image/jpeg", body: photograph }),
    );
  const copy = await copyDead(reader.page);
  const address = `${reader.origin}/copy`;

  const live: Scrolling[] = [];
  const dead: Scrolling[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    const { page, session } = await reopen(reader, async (prepared) => {
      await lengthenHome(prepared);
      await showPhotographs(prepared);
    });
    live.push(await scrollDown(page, session));

    const still = await onPhone(reader.page.context());
    await showPhotographs(still.page);
    await still.page.route(address, (route) =>
      route.fulfill({ contentType: "text/html", body: copy }),
    );
    await still.page.goto(address);
    dead.push(await scrollDown(still.page, still.session));
  }
  const against = (name: string, figure: keyof Scrolling) => {
    const [app, reference] = [live, dead].map((all) => median(all.map((each) => each[figure])));
    return compare(name, app, 1.3, reference, "dead copy");
  };
  return [
    against(`Frame while scrolling ${BLOCKS} blocks, 95th percentile`, "frame"),
    against("Longest task while scrolling", "longest"),
  ];
}

type Scrolling = { frame: number; longest: number };

/** Scrolls the settled home page for some seconds, and closes it. */
async function scrollDown(page: Page, session: CDPSession): Promise<Scrolling> {
  await page.waitForTimeout(4000);
  await page.evaluate((shortest) => {
    window.frameTimes = [];
    window.longest = shortest;
    new PerformanceObserver((list) => {
      for (const { duration } of list.getEntries())
        window.longest = Math.max(window.longest, duration);
    }).observe({ type: "longtask" });
    let last = performance.now();
    requestAnimationFrame(function next(now) {
      window.frameTimes.push(now - last);
      last = now;
      requestAnimationFrame(next);
    });
  }, SHORTEST_LONG_TASK);
  await session.send("Input.synthesizeScrollGesture", {
    x: 195,
    y: 600,
    yDistance: -400,
    repeatCount: 12,
    repeatDelayMs: 50,
    speed: 1600,
    // The browser does not scroll by made-up touches.
    gestureSourceType: "mouse",
  });
  if ((await scrolledBy(page)) === 0) throw new Error("The home page did not scroll");
  const [frames, longest] = await page.evaluate(() => [window.frameTimes, window.longest] as const);
  await page.close();
  const sorted = frames.sort((one, other) => one - other);
  return { frame: sorted[Math.floor(sorted.length * 0.95)] ?? Number.NaN, longest };
}

/** The document as it stands, with all its styles and without its scripts. */
const copyDead = (page: Page): Promise<string> =>
  page.evaluate(() => {
    const copy = document.documentElement.cloneNode(true) as HTMLElement;
    for (const element of copy.querySelectorAll("script, style")) element.remove();
    const style = document.createElement("style");
    // Most rules were never written into the document.
    style.textContent = [...document.styleSheets]
      .flatMap((sheet) => [...sheet.cssRules].map(({ cssText }) => cssText))
      .join("\n");
    copy.querySelector("head")?.append(style);
    return `<!doctype html>${copy.outerHTML}`;
  });

const scrolledBy = (page: Page) =>
  page.getByTestId("newsnews_flat_list").evaluate((list) => list.scrollTop);

/** The sample pictures are drawings, which a browser paints anew; the paper's are photographs. */
async function takePhotograph({ page, origin }: Opened): Promise<Buffer> {
  const drawing = await page.context().newPage();
  await drawing.setViewportSize({ width: 800, height: 450 });
  await drawing.goto(`${origin}/images/harbour/10201`);
  const photograph = await drawing.screenshot({ type: "jpeg" });
  await drawing.close();
  return photograph;
}

/** Repeats the blocks of the home feed, each time with articles of their own. */
async function lengthenHome(page: Page): Promise<void> {
  await page.route("**/feed/homepage/**", async (route) => {
    const response = await route.fetch();
    const { feed }: { feed: { position: number }[] } = await response.json();
    const blocks = feed.filter(({ position }) => position > 0);
    const added = Array.from({ length: BLOCKS - blocks.length }, (_, index) => {
      const copy = Math.floor(index / blocks.length) + 1;
      const text = JSON.stringify(blocks[index % blocks.length]);
      const block = JSON.parse(text.replace(/(urn:article(?:block)?:)(\d+)/g, `$1${copy}$2`));
      return { ...block, position: blocks.length + index + 1 };
    });
    await route.fulfill({ response, json: { feed: [...feed, ...added] } });
  });
}

/** The sum of all shifts on a first visit and on one with a stored home page. */
async function measureShift(): Promise<number> {
  const delayPictures = (page: Page) =>
    page.route("**/images/**", async (route) => {
      await new Promise((resolve) => setTimeout(resolve, PICTURE_DELAY));
      await route.continue().catch(() => {});
    });
  const reader = await openReader(({ page }) => delayPictures(page));
  const { page } = await reopen(reader, delayPictures);
  await page.waitForTimeout(2 * PICTURE_DELAY);
  const shifts = [reader.page, page].map((each) => each.evaluate(() => window.shift));
  return Math.max(...(await Promise.all(shifts)));
}
