import type { Locator, Page } from "playwright-core";
import { withoutAnchoring } from "./support/anchoring";
import { closeAll, type Opened, openApp, until, WINDOWS, webPage } from "./support/harness";
import { logIn } from "./support/login";

afterAll(closeAll);

type AdCall = { publisherProvidedId: string; customTargeting: Record<string, string> };

const asked = async ({ services }: Opened, slot: string) =>
  (await services.requests(`/gampad/ads/21000000001/vanta/${slot}`)).map(
    ({ body }) => body as AdCall,
  );

async function scroll(page: Page, distance: number): Promise<void> {
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, distance);
  await page.waitForTimeout(100);
}

test("ads wait until the reader comes by, and learn what consent allows at that moment", async () => {
  const app = await openApp({
    consent: true,
    before: ({ services }) =>
      services.switch(
        { match: "homepage/top", status: 204 },
        { match: "homepage/mid", status: 204 },
        { match: "homepage/connect1", status: 204 },
        { match: "homepage/connect2", status: 204 },
        { match: "homepage/connect4", status: 204 },
      ),
  });
  const { page, errors } = app;
  const article = page.getByTestId(/article_cell_title/).first();
  await article.waitFor();

  // The box of partner ads has four slots, and the ad server has an ad only for the third.
  const box = page.getByRole("heading", { name: "Vanta connect" });
  while (!(await asked(app, "homepage/top")).length) await scroll(page, 200);
  expect(await asked(app, "homepage/connect")).toEqual([]);
  while (!(await asked(app, "homepage/connect")).length) await scroll(page, 200);
  await box.waitFor();
  expect(await page.getByText("Advertentie", { exact: true }).count()).toBe(0);
  const story = box.locator("xpath=../..").getByRole("link");
  expect(await story.count()).toBe(1);

  await story.click();
  await webPage(page).contentFrame().getByText("De zon schijnt").waitFor();
  await page.goBack();

  const [before] = await asked(app, "homepage/connect3");
  expect(before.customTargeting).toMatchObject({
    CRV_UserType: "guest",
    Consent: "measurement=1.advertising=1",
    SnowplowID: before.publisherProvidedId,
  });
  await page.getByTestId("tabbar_drawer_icon_button").click();
  await page.getByTestId("drawer_menu_button").click();
  await page.getByText("Privacy", { exact: true }).click();
  await page.getByTestId("menu_privacy_edit_cookie").click();
  await page.getByRole("button", { name: "Alles weigeren" }).click();
  await page.goBack();
  await page.goBack();
  await page.getByTestId("drawer_menu_button").waitFor();
  await page.keyboard.press("Escape");
  await article.click();
  await until(async () => (await asked(app, "article/top")).length > 0);
  const [after] = await asked(app, "article/top");
  expect(after.publisherProvidedId).toBe(before.publisherProvidedId);
  expect(after.customTargeting).toMatchObject({
    CRV_Segments: "",
    CRV_UserType: "",
    SnowplowID: "",
    Consent: "measurement=0.advertising=0",
    Admantx_CS: expect.stringContaining("News"),
  });
  expect(errors).toEqual([]);
});

/**
 * The test also runs with the browser's scroll anchoring turned off, in which case the app itself
 * must keep the scroll position.
 */
test.each([true, false])("a late ad leaves the text where it is read (%s)", async (isAnchored) => {
  const app = await openApp({
    consent: true,
    path: "/News/Culture",
    before: async ({ services, page }) => {
      await services.switch(
        { match: "section/top", delay: 1500 },
        { match: "section/mid", status: 204 },
      );
      if (!isAnchored) await withoutAnchoring(page);
    },
  });
  const { page } = app;
  const read = page.getByTestId(/article_cell_title/).nth(7);
  await read.waitFor();
  await until(async () => (await asked(app, "section/top")).length > 0);
  await read.evaluate((text) => text.scrollIntoView());
  const placeOf = async () => Math.round((await read.boundingBox())?.y ?? Number.NaN);
  const place = await placeOf();
  await page.getByText("Advertentie", { exact: true }).first().waitFor({ state: "attached" });
  await page.waitForTimeout(300);
  expect(Math.abs((await placeOf()) - place)).toBeLessThanOrEqual(1);
});

test.each(["phone", "tablet"] as const)(
  "an ad that comes or goes in sight leaves the text below it still (%s)",
  async (device) => {
    const app = await openApp({ device, consent: true });
    const { page, services, origin } = app;
    await logIn(page, "noor");
    if (device === "tablet") await withoutAnchoring(page);
    await services.switch(
      { match: "article/top", delay: 2000 },
      { match: "vanta/article", status: 204 },
    );
    await page.goto(`${origin}/News/PoliticsEconomics?device=${device}`);
    await page
      .getByTestId(/article_cell_title/)
      .first()
      .click();
    await until(async () => (await asked(app, "article/top")).length > 0);
    // The adjacent articles are not mounted yet, so the first paragraph in the DOM belongs to the
    // article that is open.
    const read = await page.getByTestId("article_text").first().elementHandle();
    const placeOf = async () => (await read?.boundingBox()) ?? { x: Number.NaN, y: Number.NaN };
    await scroll(page, (await placeOf()).y - 200);
    await until(async () => (await placeOf()).y < 201);
    const place = await placeOf();

    const ad = page.getByRole("link", { name: "Veldhaeve" });
    await ad.waitFor();
    await page.waitForTimeout(300);
    expect(await placeOf()).toEqual(place);
    expect((await ad.boundingBox())?.y).toBeLessThan(place.y);

    // When the reader swipes back from the next article, the ad slot reloads and may be empty.
    await services.switch({ match: "vanta/article", status: 204, delay: 1000 });
    const address = page.url();
    await page.mouse.wheel(WINDOWS[device].width, 0);
    await until(async () => page.url() !== address);
    await page.mouse.wheel(-WINDOWS[device].width, 0);
    await ad.waitFor({ state: "detached" });
    await page.waitForTimeout(300);
    expect(await placeOf()).toEqual(place);
  },
);

test("two ads that open at the same moment leave the text below them still", async () => {
  const { page } = await openApp({
    consent: true,
    path: "/blogOrArticle/10206",
    before: async ({ page }) => {
      await withoutAnchoring(page);
      // Ads that arrive while the reader scrolls open once the page is at rest.
      await page.addInitScript(() => {
        const scrolling = setInterval(() => document.dispatchEvent(new Event("scroll")), 20);
        window.addEventListener("rest", () => clearInterval(scrolling));
      });
      await page.route("**/article/highimpactbillboard", async (route) => {
        await page.getByRole("link", { name: "Voltessa" }).waitFor({ state: "attached" });
        await route.continue();
      });
    },
  });
  const post = page.getByTitle("Tweet");
  await post.contentFrame().getByRole("link").waitFor({ state: "attached" });
  const placeOf = async (element: Locator) => (await element.boundingBox())?.y ?? Number.NaN;
  // The page has to be long enough, and grows while its parts arrive.
  await until(async () => {
    await post.evaluate((frame) => frame.scrollIntoView());
    return Math.abs(await placeOf(post)) < 1;
  });
  await page.getByRole("link", { name: "Novarca" }).waitFor({ state: "attached" });

  const text = page.getByText("Fondsen in technologie");
  const place = await placeOf(text);
  await page.evaluate(() => window.dispatchEvent(new Event("rest")));
  // The ads are 600 and 250 points high.
  await until(async () => (await placeOf(text)) - (await placeOf(post)) > 850);
  await page.waitForTimeout(300);
  expect(Math.abs((await placeOf(text)) - place)).toBeLessThanOrEqual(1);
});
