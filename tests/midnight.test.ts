import { nextFriday } from "date-fns/nextFriday";
import type { Page } from "playwright-core";
import { closeAll, openApp } from "./support/harness";
import { logIn } from "./support/login";

afterAll(closeAll);

const HOUR = 3_600_000;
const friday = nextFriday(new Date());
const at = (hours: number, minutes: number) => new Date(friday).setHours(hours, minutes, 0, 0);
const inSight = (page: Page, text: string | RegExp) =>
  page.getByText(text, { exact: true }).filter({ visible: true });

test("an app that stays open dates yesterday's podcasts, and calls the markets live on weekdays only", async () => {
  const { page } = await openApp({
    consent: true,
    path: "/Podcasts/RecentEpisodes",
    before: async ({ page }) => {
      await page.clock.install({ time: at(20, 0) });
      await page.route("**/clips?*", async (route) => {
        const response = await route.fetch();
        const published = `$1${new Date(at(6, 30)).toISOString()}`;
        const body = (await response.text()).replace(/("publishedUtc":")[^"]+/g, published);
        await route.fulfill({ response, body });
      });
    },
  });
  await inSight(page, "06:30").first().waitFor();
  for (const section of ["market", "news"]) {
    await page.getByTestId(`tabbar_${section}`).click();
    await inSight(page, "live").waitFor();
  }

  await page.clock.fastForward(5 * HOUR);
  await inSight(page, "live").waitFor({ state: "hidden" });
  await page.getByTestId("tabbar_market").click();
  await inSight(page, "markten").waitFor();
  expect(await inSight(page, "live").count()).toBe(0);
  await page.getByTestId("tabbar_podcast").click();
  await inSight(page, /^[\d/]+ 06:30$/)
    .first()
    .waitFor();
});

test("a form that was opened before midnight takes a trade of the new day", async () => {
  const { page, origin } = await openApp({ consent: true });
  await logIn(page, "noor");
  await page.clock.install({ time: at(20, 0) });
  await page.goto(
    `${origin}/TransactionHistory?portfolioUrn=urn:portfolio:1&issueUrn=urn:issue:102`,
  );
  await page.getByRole("button", { name: "Nieuwe transactie" }).click();
  const date = page.getByRole("button", { name: /^Datum transactie/ });
  await date.waitFor();
  await page.clock.fastForward(5 * HOUR);
  await date.click();
  const { max, value } = await page
    .locator("input[type=date]")
    .evaluate(({ max, value }: HTMLInputElement) => ({ max, value }));
  expect(Date.parse(max) - Date.parse(value)).toBe(24 * HOUR);
});
