import type { Page } from "playwright-core";
import { closeAll, openApp, until } from "./support/harness";
import { enterLogin, logIn } from "./support/login";

afterAll(closeAll);

const openMarkets = (page: Page) => page.getByTestId("tabbar_market").click();
const openTab = (page: Page, name: string) =>
  page.getByTestId(`drawer_market_${name}`).filter({ visible: true }).click();
/** Closes the one-time hint that explains the portfolio figure in the header. */
const closeBubble = (page: Page) =>
  page.getByRole("button", { name: "Sluiten", exact: true }).click();
const numberOf = (text: string) => Math.abs(Number.parseFloat(text.replace(",", ".")));

test("a reader's overview is live, keeps its place and outlives a failure", async () => {
  const app = await openApp({ consent: true, context: { locale: "nl-BE" } });
  const { page, services, errors } = app;
  await logIn(page, "noor");
  await services.forgetRequests();
  await openMarkets(page);
  await closeBubble(page);
  await page.getByText("uitgelicht voor u").waitFor();
  expect(await services.requests("personalFeed")).toHaveLength(1);

  // The scrolling ticker renders its items twice to loop. Screen readers must get only one copy.
  const chips = page.getByRole("link", { name: /^Amsterdam/ });
  await chips.waitFor();
  expect(await page.getByText("Amsterdam", { exact: true }).count()).toBe(2);
  const copy = page.locator("[aria-hidden=true]", { hasText: "Amsterdam" }).last();
  expect(await copy.locator("[tabindex='0']").count()).toBe(0);
  await chips.focus();
  await page.keyboard.press("Tab");
  expect(await page.locator(":focus").innerText()).toContain("Parijs");

  const changes = page.getByTestId(/^stock_market_issue_percentage/);
  await changes.first().scrollIntoViewIfNeeded();
  const moves = (await changes.allInnerTexts()).map(numberOf);
  expect(moves.length).toBeGreaterThan(2);
  expect(moves).toEqual([...moves].sort((one, other) => other - one));

  const wallet = page.getByRole("heading", { name: "Portefeuille" });
  const placeOf = async () => (await wallet.boundingBox())?.y;
  const place = await placeOf();
  await changes.first().click();
  await page.getByTestId("stock_header_lastprice").waitFor();
  await services.switch({ match: "personalFeed", status: 500 });
  await page.goBack();
  const retry = page.getByRole("button", { name: "Opnieuw proberen" });
  await retry.waitFor();
  await services.restore();
  await retry.click();
  await retry.waitFor({ state: "detached" });
  expect(await placeOf()).toBe(place);
  expect(errors.filter((error) => !error.includes("500"))).toEqual([]);
});

test("a visitor finds the way to an overview of their own", async () => {
  const { page } = await openApp({ consent: true, context: { locale: "nl-BE" } });
  await openMarkets(page);
  await page
    .getByText("Gepersonaliseerde inhoud gereserveerd voor geregistreerde lezers")
    .waitFor();
  // For a logged-out visitor, the articles, portfolio and watchlist blocks of the markets overview
  // each show a login button.
  const logins = page.getByRole("button", { name: "Log in of Registreer" });
  expect(await logins.count()).toBe(3);
  await logins.first().click();
  await page.waitForURL(/\/authorize/);
  await enterLogin(page, "noor");
  await closeBubble(page);
  await page
    .getByText(/^€ [\d.]+,\d\d$/)
    .first()
    .waitFor();
  expect(await logins.count()).toBe(0);
});

test("the news of the markets holds its live blog, and stays readable without a network", async () => {
  const { page } = await openApp({ consent: true, context: { locale: "nl-BE" } });
  await openMarkets(page);
  await openTab(page, "news");
  const rows = page.getByTestId("news_timeline_view").getByRole("link");
  const blog = rows.filter({ hasText: "Markten Live" }).first();
  await blog.waitFor();
  expect(await blog.innerText()).toMatch(/^\d\d:\d\d\nUPDATE\nMarkten Live/);

  await page.context().setOffline(true);
  await page
    .getByRole("status")
    .filter({ hasText: /internet|verbinding/ })
    // The locator can match twice, because the previous screen may still be sliding out.
    .first()
    .waitFor();
  expect(await rows.first().isVisible()).toBe(true);
  await page.context().setOffline(false);
  await until(async () => (await page.getByRole("status").count()) === 0);
});
