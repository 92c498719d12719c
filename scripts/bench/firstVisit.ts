import type { CDPSession } from "playwright-core";
import { getBrowser, noteIntroduced, WINDOWS } from "../../tests/support/harness";
import { SLOWNESS } from "./reader";

/** The benchmark simulates a mobile network with a 60 ms round trip and 9 Mbit/s of bandwidth. */
const PHONE_NETWORK = {
  offline: false,
  latency: 60,
  downloadThroughput: 9_000_000 / 8,
  uploadThroughput: 9_000_000 / 8,
};
/** The milliseconds that the benchmark waits for the largest contentful paint. */
const LAST_PAINT = 8000;
/** The milliseconds that a page with a single script takes to load. */
const LOADED = 500;

const wait = (time: number) => new Promise((resolve) => setTimeout(resolve, time));

type Answer = { result?: { value?: unknown }; exceptionDetails?: object; errorText?: string };

/**
 * Opens a page that Playwright does not control. Playwright lets DevTools record a stack trace of
 * every exception, for which V8 parses the app's script a second time during the start. No reader's
 * browser does that.
 */
async function openUnwatched(browser: CDPSession, browserContextId: string, url: string) {
  const { targetId } = await browser.send("Target.createTarget", { url, browserContextId });
  const { sessionId } = await browser.send("Target.attachToTarget", { targetId });
  const calls: { resolve: (result: Answer) => void; reject: (error: Error) => void }[] = [];
  browser.on("Target.receivedMessageFromTarget", ({ sessionId: sender, message }) => {
    const { id, result, error }: { id: number; result: Answer; error?: object } =
      JSON.parse(message);
    if (sender !== sessionId || !calls[id]) return;
    const failure = error ?? result.exceptionDetails ?? result.errorText;
    if (failure) calls[id].reject(new Error(JSON.stringify(failure)));
    else calls[id].resolve(result);
  });
  const send = (method: string, params: object = {}) =>
    new Promise<Answer>((resolve, reject) => {
      const message = JSON.stringify({ id: calls.push({ resolve, reject }) - 1, method, params });
      browser.send("Target.sendMessageToTarget", { sessionId, message }).catch(reject);
    });
  /** Runs the function in the page and returns its result. */
  const evaluate = async (work: () => unknown) => {
    const expression = `(${work})()`;
    const options = { expression, awaitPromise: true, returnByValue: true };
    return (await send("Runtime.evaluate", options)).result?.value;
  };
  const close = () => browser.send("Target.closeTarget", { targetId });
  return { send, evaluate, close };
}

const readLargestPaint = () =>
  new Promise((resolve) =>
    new PerformanceObserver((list) => resolve(list.getEntries().at(-1)?.startTime)).observe({
      type: "largest-contentful-paint",
      buffered: true,
    }),
  );

/**
 * Opens the app as a first-time visitor, with a phone's CPU speed and network, and returns the
 * milliseconds until the largest contentful paint.
 */
export async function timeLargestPaint(origin: string): Promise<number> {
  const browser = await (await getBrowser()).newBrowserCDPSession();
  const { browserContextId } = await browser.send("Target.createBrowserContext");
  const introduction = await openUnwatched(browser, browserContextId, `${origin}/settings.js`);
  await wait(LOADED);
  await introduction.evaluate(noteIntroduced);
  await introduction.close();

  const visit = await openUnwatched(browser, browserContextId, "about:blank");
  await visit.send("Emulation.setDeviceMetricsOverride", {
    ...WINDOWS.phone,
    deviceScaleFactor: 1,
    mobile: false,
  });
  await visit.send("Emulation.setCPUThrottlingRate", { rate: SLOWNESS });
  await visit.send("Network.enable");
  await visit.send("Network.emulateNetworkConditions", PHONE_NETWORK);
  await visit.send("Page.navigate", { url: `${origin}/?device=phone` });
  // The benchmark sleeps instead of polling the loading page, because polling would slow the load.
  await wait(LAST_PAINT);
  const time = await visit.evaluate(readLargestPaint);
  await browser.send("Target.disposeBrowserContext", { browserContextId });
  if (typeof time !== "number") throw new Error("The page painted nothing");
  return time;
}
