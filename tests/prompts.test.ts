import type { Page } from "playwright-core";
import { closeAll, type Opened, openApp, openLink, ready, show, until } from "./support/harness";
import { logIn } from "./support/login";
import { changeStored, storedText } from "./support/storage";

afterAll(closeAll);

type StoredRoot = { parts: { feedback: object } };

/** Returns the stored state of the feedback prompt, after applying the given change to it. */
async function storedFeedback(app: Opened, change = {}): Promise<object> {
  const { parts } = await changeStored<StoredRoot>(app, "root", ({ parts }) => {
    parts.feedback = { ...parts.feedback, ...change };
  });
  return parts.feedback;
}

async function openWithPrompt(): Promise<Opened> {
  const app = await openApp({ consent: true });
  await until(async () => /"feedback"/.test(await storedText(app.page, "root")));
  await storedFeedback(app, { showModal: true });
  const entries = await app.page.evaluate(() => history.length);
  await app.page.goto(app.origin);
  // The app adds one entry to the browser's history, and the open prompt adds another.
  await app.page.waitForFunction((before) => history.length === before + 2, entries);
  return app;
}

const closed = (page: Page) =>
  page.getByTestId("feedback_close_button").waitFor({ state: "detached" });

test("a satisfied reader comes to the store page once the prompt has gone", async () => {
  const app = await openWithPrompt();
  const { page } = app;
  await page.getByRole("button", { name: "Zeker" }).click();
  const store = page.context().waitForEvent("page");
  await page.getByRole("link", { name: "Geef een beoordeling" }).click();
  await (await store).close();
  await closed(page);
  await until(async () => /"neverShowModal":true/.test(await storedText(page, "root")));
  expect(await storedFeedback(app)).toMatchObject({
    showModal: false,
    neverShowModal: true,
    answer: { YES: expect.any(String) },
  });
});

test("the prompt stays after a tap beside it, and goes with its button", async () => {
  const { page } = await openWithPrompt();
  const close = page.getByTestId("feedback_close_button");
  await close.waitFor();
  await page.waitForTimeout(400);
  await page.mouse.click(200, 100);
  await page.waitForTimeout(600);
  await close.click();
  await closed(page);
});

test("the prompt closes for Back, and for a link before its screen shows", async () => {
  const { page } = await openWithPrompt();
  await page.getByTestId("feedback_close_button").waitFor();
  const address = page.url();
  await page.goBack();
  await closed(page);
  expect(page.url()).toBe(address);

  const other = await openWithPrompt();
  await other.page.getByTestId("feedback_close_button").waitFor();
  await openLink(other.page, "vanta://issue/102");
  await other.page.getByTestId("stock_view").click({ trial: true });
});

test("a notice shows on the platform that it is for, and closes", async () => {
  const labels = JSON.stringify({
    technicalErrors: { android: { news: { body: "Koersen lopen achter." } } },
  });
  const before = ({ services }: Opened) => services.order("PUT", "options", { labels });
  const { page } = await openApp({ consent: true, before });
  const notice = page.getByText("Koersen lopen achter.");
  await notice.waitFor();
  const toggle = page.getByRole("button", { name: "Koersen lopen achter." });
  await toggle.click();
  await notice.waitFor({ state: "detached" });
  await toggle.click();
  await notice.waitFor();

  const other = await openApp({ consent: true, path: "/?os=ios", before });
  await ready(other.page).waitFor();
  await other.page.getByTestId("newsnews_flat_list").waitFor();
  expect(await other.page.getByText("Koersen lopen achter.").count()).toBe(0);

  // A notice that is written while the page is open appears there once the reader comes back.
  await other.services.order("PUT", "options", {
    labels: labels.replace("android", "ios"),
    labelsLastUpdated: "2027-01-01T08:00:00Z",
  });
  await show(other.page, "hidden");
  await show(other.page, "visible");
  await other.page.getByText("Koersen lopen achter.").waitFor();
});

test("the website knows the reader of the app, and nobody else", async () => {
  const { page, services } = await openApp({ consent: true });
  /** Opens the puzzles page, which loads a second time after its cookies are set. */
  const openPuzzles = async () => {
    await services.forgetRequests();
    await page.getByTestId("tabbar_drawer_icon_button").click();
    await page.getByRole("link", { name: "Puzzels", exact: true }).click();
    const visits = async () =>
      (await services.requests("/website/puzzels")).filter(({ method }) => method === "GET");
    await until(async () => (await visits()).length > 1);
    return (await visits()).at(-1)?.headers.cookie;
  };
  expect(await openPuzzles()).not.toContain("Authorization");

  // The puzzles page was opened from the drawer, so going back shows the drawer still open.
  await page.getByRole("button", { name: "Terug" }).click();
  await page.getByTestId("drawer_scrollview").waitFor();
  await page.keyboard.press("Escape");
  await page.getByTestId("drawer_scrollview").waitFor({ state: "hidden" });
  await logIn(page, "noor");
  expect(await openPuzzles()).toContain("Authorization");
});
