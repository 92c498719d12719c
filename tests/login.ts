import type { Page } from "playwright-core";
import type { Opened } from "./harness";

export const READERS = {
  noor: { email: "noor@example.org", password: "haven-1001", id: 1001, name: "Noor Lambrecht" },
  louis: { email: "louis@example.org", password: "jardin-1002", id: 1002, name: "Louis Marchal" },
} as const;

/** The app's first screen is there. */
export const ready = (page: Page) => page.getByTestId("tabbar_news");

/** The reader leaves the app, or comes back to it. */
export const show = (page: Page, state: "visible" | "hidden") =>
  page.evaluate((visibility) => {
    Object.defineProperty(document, "visibilityState", { value: visibility, configurable: true });
    document.dispatchEvent(new Event("visibilitychange"));
  }, state);

/** What the menu calls the reader: by name, or with a greeting to nobody. */
export async function readerName(page: Page): Promise<string> {
  await page.getByTestId("tabbar_drawer_icon_button").click();
  const title = page.getByTestId("drawer_title");
  await title.waitFor();
  const name = await title.innerText();
  await page.keyboard.press("Escape");
  await title.waitFor({ state: "hidden" });
  return name;
}

export async function openLogin(page: Page): Promise<void> {
  await page.getByTestId("tabbar_drawer_icon_button").click();
  await page.getByTestId("drawer_login_button").first().click();
  await page.waitForURL(/\/authorize/);
}

/** Through the identity provider's own page, as a reader does. */
export async function logIn(page: Page, reader: keyof typeof READERS): Promise<void> {
  const { email, password } = READERS[reader];
  await openLogin(page);
  await page.locator("input[name=email]").fill(email);
  await page.locator("input[name=password]").fill(password);
  await page.locator("button[value=login]").click();
  await ready(page).waitFor();
}

/** Everything that the browser keeps for the app, as one text. */
export async function readStorage(page: Page): Promise<string> {
  const kept = await page.context().storageState({ indexedDB: true });
  return JSON.stringify(kept) + (await page.evaluate(() => JSON.stringify(sessionStorage)));
}

/** Waits until the check holds; the test's own time limit ends a vain wait. */
export async function until(check: () => Promise<boolean>): Promise<void> {
  while (!(await check())) await new Promise((resolve) => setTimeout(resolve, 250));
}

/** The provider takes the login back: the app notices when it is opened again. */
export async function endLogin({ page, services }: Opened): Promise<void> {
  await services.order("POST", "expire-tokens");
  await show(page, "hidden");
  await show(page, "visible");
}
