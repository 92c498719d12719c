import {
  type AppOptions,
  closeAll,
  type Opened,
  openApp,
  ready,
  until,
  webPage,
} from "./support/harness";
import { enterLogin, waitForReader } from "./support/login";

afterAll(closeAll);

const start = (options: AppOptions = {}) =>
  openApp({ consent: true, firstStart: true, ...options });

const followed = async ({ page, services }: Opened): Promise<string[]> => {
  const id = await page.evaluate(() => localStorage.getItem("deviceId"));
  const path = `../push/channels/${id}/subscription-lists`;
  return services.order("GET", path);
};

test("the first start leads through topics and account to the app, later ones do not", async () => {
  const app = await start({ context: { permissions: ["notifications"] } });
  const { page } = app;
  const topics = page.getByRole("switch");
  await topics.first().waitFor();
  const count = await topics.count();
  expect(await page.getByRole("switch", { checked: true }).count()).toBe(count);
  await topics.first().click();

  // Closing the privacy statement returns to the consent choice.
  await page.getByRole("link", { name: /privacybeleid/ }).click();
  await webPage(page).waitFor();
  await page.getByRole("button", { name: "Terug" }).click();
  await page.getByRole("button", { name: "Ga verder" }).click();

  await page.getByRole("button", { name: "Maak een gratis account" }).waitFor();
  expect(await followed(app)).toHaveLength(count - 1);
  await page.getByRole("link").last().click();
  await enterLogin(page, "noor");
  await ready(page).waitFor();
  await waitForReader(page, "noor");
  await page.reload();
  await ready(page).waitFor();
});

test("a refused permission drops every topic, and a cancelled login ends at the link that came first", async () => {
  const app = await start({ brand: "lumeo", path: "/issue/101" });
  const { page } = app;
  await page.getByRole("switch").first().waitFor();
  await until(async () => (await followed(app)).length > 0);
  await page.getByRole("button", { name: "Continuer" }).click();
  await page.getByRole("link").last().waitFor();
  await until(async () => (await followed(app)).length === 0);
  await page.getByRole("link").last().click();
  await page.locator("button[value=cancel]").click();
  await page.waitForURL((address) => address.pathname === "/issue/101");
  // The screen replaces its placeholder, which has a back button too, once its code has loaded.
  await page.getByTestId("stock_view").waitFor();
  await page.getByRole("button", { name: "Retour" }).click();
  await ready(page).waitFor();
});

test("without topics nobody is asked whether the app may notify", async () => {
  const app = await start();
  const { page } = app;
  const switches = page.getByRole("switch", { checked: true });
  await switches.first().waitFor();
  while (await switches.count()) await switches.first().click();
  await until(async () => (await followed(app)).length === 0);
  await page.getByRole("button", { name: "Ga verder" }).click();
  await page.getByRole("button", { name: "Maak een gratis account" }).waitFor();
  expect(await page.evaluate(() => Notification.permission)).toBe("default");
});

test("a dead push service says so and stands in nobody's way", async () => {
  const { page } = await start({
    before: ({ services }) => services.switch({ match: "/push/", status: 500 }),
  });
  await page.getByText("Er liep iets mis.").waitFor();
  await page.getByRole("button", { name: "Ga verder" }).click();
  await page.getByRole("button", { name: "Maak een gratis account" }).waitFor();
});

test("a silent push service and a login that is left again hold up nobody", async () => {
  const { page } = await start({
    before: async ({ page: app, services }) => {
      // The wait for an answer would end after 15 seconds. Here it never does.
      await app.addInitScript(() => {
        const { setTimeout: wait } = window;
        window.setTimeout = ((work: () => void, pause = 0) =>
          pause < 10_000 ? wait(work, pause) : 0) as typeof setTimeout;
      });
      await services.switch({ match: "/push/", silent: true });
    },
  });
  await page.getByRole("button", { name: "Ga verder" }).click();
  const register = page.getByRole("button", { name: "Maak een gratis account" });
  await register.waitFor();
  // The reader was asked for the permission, which the browser refuses here.
  expect(await page.evaluate(() => Notification.permission)).toBe("denied");
  await register.click();
  await page.waitForURL(/\/authorize/);
  await page.goBack();
  await ready(page).waitFor();
});

test("a list longer than the screen fades at its foot until its end is reached", async () => {
  const { page } = await start({
    context: { viewport: { width: 390, height: 620 } },
  });
  await page.getByRole("switch").first().waitFor();
  const fade = page.locator('[style*="linear-gradient"]');
  await fade.waitFor();
  await page.getByRole("switch").last().scrollIntoViewIfNeeded();
  await fade.waitFor({ state: "detached" });
});
