import type { BrowserContext, Page } from "playwright-core";
import { closeAll, openApp, ready, until, WINDOWS } from "./harness";
import { endLogin, logIn } from "./login";

afterAll(closeAll);

const HEADLINE = "Stavoort biedt 900 miljoen op loodsen";
/** Above the player, which comes in its own time. */
const READING_AREA = { x: 0, y: 0, width: WINDOWS.phone.width, height: 700 };

const keptPage = (page: Page) => page.evaluate(() => localStorage.getItem("lastPage"));

/** Opens the address in a new tab, as far as a browser comes without the app's script. */
async function openWithoutApp(
  context: BrowserContext,
  address: string,
  colorScheme: "light" | "dark" = "light",
) {
  const page = await context.newPage();
  await page.emulateMedia({ colorScheme });
  // The copy stands in a closed part of the document, where no test mistakes it for the app.
  await page.addInitScript(() => {
    const { attachShadow } = Element.prototype;
    Element.prototype.attachShadow = function () {
      return attachShadow.call(this, { mode: "open" });
    };
  });
  let start = () => {};
  const started = new Promise<void>((resolve) => {
    start = resolve;
  });
  await page.route("**/index-*.js", async (route) => {
    await started;
    await route.continue();
  });
  await page.goto(address, { waitUntil: "commit" });
  // The page's own script has run.
  await page.waitForFunction(() => "describeView" in globalThis);
  return { page, start, copy: page.locator("#last-page") };
}

test("the home page stands as it was left before the app does, and nowhere else", async () => {
  const app = await openApp({ consent: true });
  const { origin, services } = app;
  const context = app.page.context();
  const visit = await context.newPage();
  await visit.goto(origin);
  await until(async () => Boolean(await keptPage(visit)));
  expect((await keptPage(visit))?.length).toBeLessThan(60_000);

  const next = await openWithoutApp(context, origin);
  await next.copy.getByText(HEADLINE).waitFor();
  expect(await next.page.locator("#root").innerHTML()).toBe("");
  await next.copy
    .locator("img")
    .evaluateAll((pictures) =>
      Promise.all(pictures.map((picture) => (picture as HTMLImageElement).decode())),
    );
  const before = await next.page.screenshot({ clip: READING_AREA });
  await services.switch({ match: "/feed/homepage/", silent: true });
  next.start();
  await ready(next.page).waitFor();
  await next.copy.waitFor({ state: "detached" });
  expect(before.equals(await next.page.screenshot({ clip: READING_AREA }))).toBe(true);
  await services.restore();

  for (const [address, colorScheme] of [
    ["/Market/Board", "light"],
    ["/?fontScale=2", "light"],
    ["/", "dark"],
  ] as const) {
    const other = await openWithoutApp(context, origin + address, colorScheme);
    expect(await other.copy.count()).toBe(0);
    await other.page.close();
  }
});

test("a start that gets nowhere does not look like the app", async () => {
  const { page, origin } = await openApp({ consent: true });
  const visit = await page.context().newPage();
  await visit.goto(origin);
  await until(async () => Boolean(await keptPage(visit)));
  const { copy, page: next } = await openWithoutApp(page.context(), origin);
  await copy.getByText(HEADLINE).waitFor();
  await copy.waitFor({ state: "detached" });
  await next.getByText("Vanta …").waitFor();
});

test("nothing of a reader's page is left after the logout", async () => {
  const app = await openApp({ consent: true });
  const { page, origin } = app;
  await logIn(page, "noor");
  const visit = await page.context().newPage();
  await visit.goto(origin);
  await until(async () => Boolean(await keptPage(visit)));
  await visit.close();
  await endLogin(app);
  await until(async () => !(await keptPage(page)));
});
