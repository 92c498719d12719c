import type { Page } from "playwright-core";
import { namedStory } from "../../services/samples/stories";
import type { Opened } from "../../tests/support/harness";
import { openBarePage } from "./barePage";
import { compare, type Measure, median } from "./measure";
import { openReader, reopen } from "./reader";
import { benchScroll } from "./scrolling";

const BLOCKS = 100;
const ROUNDS = 5;
const READERS = 2;
/** The ids of the free home page articles that the benchmark opens, once each. */
const ARTICLES = [12002, 10302, 10501, 10801, 10805];
const PICTURE_DELAY = 1500;

declare global {
  interface Window {
    covered?: number;
    readable?: number;
    switched?: number;
  }
}

/** Measures opening articles, switching tabs and scrolling in the production build. */
export async function benchReading(): Promise<Measure[]> {
  const timeBarePage = await openBarePage();
  const barePages: number[] = [];
  const articles: number[] = [];
  const tabs: number[] = [];
  for (let round = 0; round < READERS; round++) {
    const reader = await openReader();
    barePages.push(await timeBarePage());
    articles.push(...(await timeArticles(reader)));
    barePages.push(await timeBarePage());
    tabs.push(...(await timeTabs(reader)));
    barePages.push(await timeBarePage());
    await reader.page.context().close();
  }
  const barePage = median(barePages);
  return [
    compare("Article text once the page has settled", median(articles), 1, barePage, "bare page"),
    compare("Back to a visited tab", median(tabs), 0.5, barePage, "bare page"),
    ...(await scroll()),
    {
      name: "Layout shift with late pictures",
      measured: await measureShift(),
      budget: 0.1,
      unit: "",
    },
  ];
}

/**
 * Opens several articles and returns, for each, the milliseconds between the appearance of the
 * article screen and the appearance of its text.
 */
async function timeArticles(reader: Opened): Promise<number[]> {
  const times: number[] = [];
  for (const id of ARTICLES) {
    const { page } = await reopen(reader);
    const link = page.getByText(namedStory("vanta", id).title).first();
    await link.scrollIntoViewIfNeeded();
    await page.evaluate(() => {
      const isCovered = () => {
        const { innerWidth, innerHeight } = window;
        const middle = document.elementFromPoint(innerWidth / 2, innerHeight / 2);
        return !middle?.closest('[data-testid="newsnews_flat_list"]');
      };
      const hasText = () => document.querySelector('[data-testid="article_text"]')?.textContent;
      /** Runs the callback after the next frame, which is when a DOM change becomes visible. */
      const afterFrame = (tell: () => void) => requestAnimationFrame(() => setTimeout(tell));
      let hasCovered = false;
      new MutationObserver((_changes, observer) => {
        // Once the article screen covers the home page, the benchmark stops checking for that,
        // because each check takes several milliseconds on a throttled CPU.
        if (!hasCovered && isCovered()) {
          hasCovered = true;
          afterFrame(() => {
            window.covered = performance.now();
          });
        }
        if (!hasText()) return;
        observer.disconnect();
        afterFrame(() => {
          window.readable = performance.now();
        });
      }).observe(document, { childList: true, subtree: true });
    });
    await link.click();
    // The article link is clicked again if a loading ad moved it and the first click missed.
    await page
      .waitForURL(/blogOrArticle/, { waitUntil: "commit", timeout: 2000 })
      .catch(() => link.click());
    await page.waitForFunction(() => window.readable);
    times.push(await page.evaluate(() => window.readable! - window.covered!));
    await page.close();
  }
  return times;
}

/** Returns the milliseconds from each press on the news tab until the news is painted. */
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
          // The timer runs right after the frame that paints the news.
          requestAnimationFrame(function check() {
            const list = document.querySelector('[data-testid="newsnews_flat_list"]');
            if (list?.checkVisibility({ visibilityProperty: true }))
              setTimeout(() => (window.switched = performance.now() - timeStamp));
            else requestAnimationFrame(check);
          });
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

/** Measures scrolling on a home page with many blocks. */
async function scroll(): Promise<Measure[]> {
  const reader = await openReader(({ page }) => lengthenHome(page));
  return benchScroll({
    what: `${BLOCKS} blocks`,
    reader,
    open: (prepare) =>
      reopen(reader, async (page) => {
        await lengthenHome(page);
        await prepare(page);
      }),
  });
}

/** Repeats the blocks of the home feed, with new article ids for each copy. */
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

/** Returns the cumulative layout shift of a first visit or a repeat visit, whichever is larger. */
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
