import type { Page } from "playwright-core";
import { closeAll, type Opened, openApp, until } from "./support/harness";

afterAll(closeAll);

const tab = (page: Page, name: string) => page.getByRole("tab", { name, exact: true });
const shown = (page: Page, text: string) => page.getByText(text).filter({ visible: true }).first();
const topic = (number: number) => `urn:taxonomy-topic:${number}`;

const topicsAsked = async ({ services }: Opened) =>
  (await services.requests("mirelo/feed/article")).map(
    ({ query }) => (query as { taxonomyUrns: string }).taxonomyUrns,
  );

const lastView = async ({ services }: Opened) => (await services.events("screenView")).at(-1);

/** Scrolls down until the check holds, however slowly the list grows. */
const scrollUntil = (page: Page, check: () => Promise<boolean>) =>
  until(async () => {
    await page.mouse.move(300, 500);
    await page.mouse.wheel(0, 20_000);
    return check();
  });

test("each tab shows its own articles, however slow they come, and the last press wins", async () => {
  const app = await openApp({
    consent: true,
    path: "/Mirelo",
    before: ({ services }) =>
      services.switch(
        { match: topic(163), delay: 2500 },
        { match: topic(175), delay: 200 },
        { match: topic(178), delay: 1500 },
        { match: topic(181), status: 500 },
      ),
  });
  const { page, services, errors } = app;
  await shown(page, "Het restaurant met één tafel").waitFor();
  for (const name of ["Eten", "Reizen", "Interieur", "Reizen", "Eten", "Interieur"])
    await tab(page, name).click();
  expect(await tab(page, "Interieur").getAttribute("aria-selected")).toBe("true");
  await shown(page, "Wonen in 38 vierkante meter").waitFor();
  // The delayed response for one magazine tab arrives while the reader is on another tab.
  await page.waitForTimeout(1500);
  expect(await tab(page, "Interieur").getAttribute("aria-selected")).toBe("true");
  expect(await shown(page, "Het restaurant met één tafel").count()).toBe(0);
  await tab(page, "Eten").click();
  await shown(page, "Het restaurant met één tafel").waitFor();
  await tab(page, "Reizen").click();
  await shown(page, "In slaap vallen in Brussel").waitFor();
  expect((await topicsAsked(app)).sort()).toEqual([topic(163), topic(175), topic(178)]);

  await tab(page, "Auto's").click();
  const retry = page.getByRole("button", { name: "Opnieuw proberen" });
  await retry.waitFor({ timeout: 15_000 });
  await services.restore();
  await retry.click();
  await shown(page, "Oldtimer zoekt stopcontact").click();
  await page.waitForURL(/blogOrArticle\/11008/);
  await until(async () => (await lastView(app))?.name === "Mirelo -> Cars Feed -> Article");
  await page.goBack();
  await shown(page, "Oldtimer zoekt stopcontact").waitFor();
  expect(errors.filter((error) => !error.includes("500"))).toEqual([]);
});

test("a guide keeps its open chapter from year to year, and shows it in the year chosen last", async () => {
  const app = await openApp({ consent: true, path: "/mireloGuide/travel" });
  const { page, services, errors } = app;
  const chooseYear = async (from: number, to: number) => {
    await page.getByRole("button", { name: String(from), exact: true }).click();
    const dialog = page.getByRole("dialog", { name: "Jaar" });
    await dialog
      .getByRole("radio", { name: String(from) })
      .and(page.locator(":focus"))
      .waitFor();
    await page.getByRole("radio", { name: String(to) }).click();
    await page.getByRole("button", { name: "Bewaren" }).click();
    // The year is saved, whatever the reader presses while the dialog closes.
    await page.keyboard.press("Escape");
    await page.getByRole("radio").first().waitFor({ state: "detached" });
  };
  await tab(page, "Afrika").waitFor();
  expect(await page.getByRole("tab").allInnerTexts()).toEqual([
    "AFRIKA",
    "AMERIKA",
    "AZIË",
    "EUROPA",
    "OCEANIË",
  ]);
  await chooseYear(2024, 2022);
  await tab(page, "Treat Yourself").click();
  await until(async () => (await topicsAsked(app)).includes(topic(319)));
  await services.switch({ match: topic(310), delay: 1500 });
  await chooseYear(2022, 2021);
  expect(await tab(page, "Treat Yourself").getAttribute("aria-selected")).toBe("true");
  await until(async () => (await topicsAsked(app)).includes(topic(310)));
  await chooseYear(2021, 2022);
  await page.waitForTimeout(1500);
  const title = page
    .getByTestId(/article_cell_title/)
    .filter({ visible: true })
    .first();
  const inLaterYear = await title.innerText();
  await chooseYear(2022, 2021);
  await title.waitFor();
  expect(await title.innerText()).not.toBe(inLaterYear);
  expect(errors).toEqual([]);
});

test("the magazine is searched as one types, and its themes lead to their tabs", async () => {
  const app = await openApp({ consent: true, path: "/Mirelo" });
  const { page, services, errors } = app;
  const field = page.getByTestId("search_text_input");
  const asked = async (name: string) =>
    (await services.requests("services/search/article")).map(
      ({ query }) => (query as Record<string, string>)[name],
    );
  await page.getByRole("link", { name: "Zoeken" }).click();
  await field.fill("tafel");
  await field.fill("");
  await page.waitForTimeout(700);
  expect(await asked("q")).toEqual([]);
  await field.fill("a&b#c");
  await page.getByText("Er werden geen resultaten gevonden.").waitFor();
  expect(await asked("q")).toEqual(["a&b#c"]);
  await services.switch({ match: "q=tafel", status: 500, times: 4 });
  await field.fill("tafel");
  await page.getByRole("button", { name: "Opnieuw proberen" }).click({ timeout: 15_000 });
  await shown(page, "Het restaurant met één tafel").waitFor();
  const laterPages = async () => (await asked("page")).filter((number) => number !== "0");
  await scrollUntil(page, async () => (await laterPages()).length > 3);
  expect(await laterPages()).toEqual(["1", "2", "3", "4"]);

  await page.getByRole("button", { name: "Wissen" }).click();
  await page.getByRole("link", { name: "Kunst" }).click();
  await shown(page, "Deze kunstenaar verzamelt ochtenden").waitFor();
  expect(await tab(page, "Kunst").getAttribute("aria-selected")).toBe("true");

  // A magazine category that has no tab opens on its own screen, which survives a reload.
  await tab(page, "Gidsen").click();
  await page.getByRole("link", { name: "Meer Zoete tafels" }).click();
  await page.waitForURL(/MireloSubCategory/);
  await page.reload();
  await page.getByRole("heading", { name: "Zoete tafels" }).waitFor();
  await until(async () => (await topicsAsked(app)).at(-1) === topic(442));
  expect(errors.filter((error) => !error.includes("500"))).toEqual([]);
});

test("a theme closes the search also in a guide that a link has opened", async () => {
  const { page } = await openApp({ consent: true, path: "/mireloGuide/travel" });
  await page.getByRole("link", { name: "Zoeken" }).click();
  await page.getByRole("link", { name: "Kunst" }).click();
  await shown(page, "Deze kunstenaar verzamelt ochtenden").waitFor();
  await page.getByTestId("search_text_input").waitFor({ state: "detached" });
});

test("a tablet shows all articles of a category", async () => {
  const app = await openApp({
    consent: true,
    device: "tablet",
    brand: "lumeo",
    path: "/Mirelo/Food",
  });
  const { page, errors } = app;
  const titles = page.getByTestId(/article_cell_title/);
  await titles.first().waitFor();
  await scrollUntil(page, async () => (await titles.count()) === 50);
  // Each brand requests the magazine's articles with its own topic ids.
  expect(await topicsAsked(app)).toEqual([topic(121)]);
  expect(errors).toEqual([]);
});

test("the keyboard goes back along a carousel without turning the magazine's page", async () => {
  const { page } = await openApp({ consent: true, path: "/Mirelo/Guide" });
  const cards = page.getByRole("link").filter({ visible: true });
  const first = cards.filter({ hasText: "Het restaurant met één tafel" }).first();
  const left = async () => Math.round((await first.boundingBox())?.x ?? 0);
  await first.focus();
  const start = await left();
  await page.keyboard.press("Tab");
  await page.keyboard.press("Tab");
  await until(async () => (await left()) < -start);
  await page.keyboard.press("Shift+Tab");
  await page.keyboard.press("Shift+Tab");
  await until(async () => (await left()) === start);
  await first.and(page.locator(":focus")).waitFor();
  expect(await tab(page, "Gidsen").getAttribute("aria-selected")).toBe("true");
});
