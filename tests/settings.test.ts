import type { Page } from "playwright-core";
import { closeAll, getBrowser } from "./support/harness";
import { servePage } from "./support/servePage";

afterAll(closeAll);

/**
 * Changes a setting twice in quick succession. The app throttles its writes to storage, so the
 * second change is not saved immediately.
 */
async function changeTwice(page: Page, last: boolean): Promise<void> {
  await page.evaluate((isShown) => window.settings.change(!isShown), last);
  await page.waitForTimeout(100);
  await page.evaluate((isShown) => window.settings.change(isShown), last);
}

test("a setting changed right before a reload or the end of the page is kept", async () => {
  const openPage = await servePage(
    await (await getBrowser()).newContext(),
    "tests/support/pages/settings",
  );
  let page = await openPage();
  expect(await page.evaluate(() => window.settings.read())).toBe(true);
  for (const isShown of [false, true, false]) {
    await changeTwice(page, isShown);
    await page.reload();
    expect(await page.evaluate(() => window.settings.read())).toBe(isShown);

    await changeTwice(page, !isShown);
    // The app cannot finish a write while its tab is closing, so the test first waits 100 ms, which
    // is about the least time that a person needs to close a tab.
    await page.waitForTimeout(100);
    // With `runBeforeUnload`, `page.close` does not wait until the page is closed.
    await Promise.all([page.waitForEvent("close"), page.close({ runBeforeUnload: true })]);
    page = await openPage();
    expect(await page.evaluate(() => window.settings.read())).toBe(!isShown);
  }
});

test("a tab that knows the old setting does not bring it back", async () => {
  const openPage = await servePage(
    await (await getBrowser()).newContext(),
    "tests/support/pages/settings",
  );
  const [one, two] = [await openPage(), await openPage()];
  for (const page of [one, two]) await page.evaluate(() => window.settings.read());
  await one.evaluate(() => window.settings.change(false));
  await one.waitForTimeout(200);
  await two.evaluate(() => window.settings.beginSession());
  await two.waitForTimeout(200);
  await one.reload();
  expect(await one.evaluate(() => window.settings.read())).toBe(false);
});
