import type { Page } from "playwright-core";
import { closeAll, openApp, openLink, ready, until, webPage } from "./support/harness";

afterAll(closeAll);

const STEP_MS = 5000;

test.each([
  ["drops the connection", { status: 0 }],
  ["stays silent", { silent: true }],
])("a web page whose server %s ends in an error with a retry", async (_, order) => {
  const { page, origin, services } = await openApp({
    consent: true,
    before: ({ page }) => page.clock.install(),
  });
  await ready(page).waitFor();
  const match = "/website/help/tools";
  await services.switch({ match, ...order });
  await openLink(page, origin + match);

  const error = page.getByRole("alert").filter({ hasText: "U bent niet verbonden" });
  await until(async () => {
    await page.clock.fastForward(STEP_MS);
    return error.isVisible();
  });
  await services.restore();
  await error.getByRole("button").click();
  await webPage(page).contentFrame().getByRole("heading").first().waitFor();
  await error.waitFor({ state: "hidden" });
});

test("a web page opened over another one has a loader and a share address of its own", async () => {
  const { page, origin } = await openApp({
    consent: true,
    context: { permissions: ["clipboard-read", "clipboard-write"] },
  });
  await ready(page).waitFor();
  const heading = webPage(page).contentFrame().getByRole("heading").first();
  await openLink(page, `${origin}/website/privacy`);
  await heading.waitFor();

  let answer = () => {};
  const isAwaited = new Promise<void>((resolve) => {
    answer = resolve;
  });
  const second = `${origin}/website/help/tools`;
  await page.route(`${second}*`, async (route) => {
    await isAwaited;
    await route.continue();
  });
  await openLink(page, second);
  const loader = page.getByRole("progressbar");
  await loader.waitFor();
  answer();
  await loader.waitFor({ state: "hidden" });
  await page.getByRole("button", { name: "Delen" }).click();
  await until(async () => (await page.evaluate(() => navigator.clipboard.readText())) === second);
});

test.each([
  ["pressed", "Stavoort biedt 900", (page: Page) => page.getByText("Stavoort").first().click()],
  [
    "linked",
    "De laatste weverij van Ronse",
    (page: Page, origin: string) => openLink(page, `${origin}/website/weverij-10505.html`),
  ],
])(
  "the website's page that stands in for a %s article stays when the article arrives",
  async (_, name, open) => {
    const { page, origin, services } = await openApp({
      consent: true,
      before: ({ page }) => page.clock.install(),
    });
    await ready(page).waitFor();
    await services.switch({ match: "/content/article", status: 500 });
    await open(page, origin);
    const heading = webPage(page).contentFrame().getByRole("heading", { name });
    await heading.waitFor();

    await services.restore();
    // The app reports the article once it has arrived.
    const isReported = async () =>
      (await services.events("screenView")).some(({ type }) => type?.includes("article"));
    expect(await isReported()).toBe(false);
    await until(async () => {
      await page.clock.fastForward(STEP_MS);
      return isReported();
    });
    expect(await heading.isVisible()).toBe(true);
  },
);
