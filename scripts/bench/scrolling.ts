import type { CDPSession, Page } from "playwright-core";
import type { Opened } from "../../tests/harness";
import { compare, type Measure, median } from "./measure";
import { onPhone } from "./reader";

const ROUNDS = 5;
/** Browsers tell of no task that takes fewer milliseconds. */
const SHORTEST_LONG_TASK = 50;

declare global {
  interface Window {
    frameTimes: number[];
    longest: number;
  }
}

type Scroll = {
  /** In the report: "100 blocks". */
  what: string;
  /** Somebody whose page shows what is to be scrolled. */
  reader: Opened;
  /** Opens the same on a phone; `prepare` comes before its first request. */
  open: (prepare: (page: Page) => Promise<unknown>) => Promise<{ page: Page; session: CDPSession }>;
};

/** Down a long page, and by turns down a copy of it in which no script runs. */
export async function benchScroll({ what, reader, open }: Scroll): Promise<Measure[]> {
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
    const { page, session } = await open(showPhotographs);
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
    against(`Frame while scrolling ${what}, 95th percentile`, "frame"),
    against(`Longest task while scrolling ${what}`, "longest"),
  ];
}

type Scrolling = { frame: number; longest: number };

/** Scrolls the settled page for some seconds, and closes it. */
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
  if ((await scrolledBy(page)) === 0) throw new Error("The page did not scroll");
  const [frames, longest] = await page.evaluate(() => [window.frameTimes, window.longest] as const);
  await page.close();
  const sorted = frames.sort((one, other) => one - other);
  return { frame: sorted[Math.floor(sorted.length * 0.95)] ?? Number.NaN, longest };
}

/** The document as it stands, with all its styles and without its scripts. */
const copyDead = (page: Page): Promise<string> =>
  page.evaluate(() => {
    const copy = document.documentElement.cloneNode(true) as HTMLElement;
    // A document keeps no scroll position: the page in sight would be the section's first one.
    const copies = copy.querySelectorAll("*");
    for (const [index, { scrollLeft }] of document.documentElement
      .querySelectorAll("*")
      .entries()) {
      const content = copies[index].firstElementChild as HTMLElement | null;
      if (scrollLeft && content) content.style.marginLeft = `${-scrollLeft}px`;
    }
    for (const element of copy.querySelectorAll("script, style")) element.remove();
    const style = document.createElement("style");
    // Most rules were never written into the document.
    style.textContent = [...document.styleSheets]
      .flatMap((sheet) => [...sheet.cssRules].map(({ cssText }) => cssText))
      .join("\n");
    copy.querySelector("head")?.append(style);
    return `<!doctype html>${copy.outerHTML}`;
  });

/** Of what lies in the middle of the window. */
const scrolledBy = (page: Page) =>
  page.evaluate(() => {
    let element = document.elementFromPoint(window.innerWidth / 2, window.innerHeight / 2);
    while (element && element.scrollTop === 0) element = element.parentElement;
    return element?.scrollTop ?? 0;
  });

/** The sample pictures are drawings, which a browser paints anew; the paper's are photographs. */
async function takePhotograph({ page, origin }: Opened): Promise<Buffer> {
  const drawing = await page.context().newPage();
  await drawing.setViewportSize({ width: 800, height: 450 });
  await drawing.goto(`${origin}/images/harbour/10201`);
  const photograph = await drawing.screenshot({ type: "jpeg" });
  await drawing.close();
  return photograph;
}
