import type { Page } from "playwright-core";
import { closeAll, type Opened, openApp, until } from "./support/harness";
import { logIn, logOut } from "./support/login";
import { storedText } from "./support/storage";

afterAll(closeAll);

const HOUR = 3_600_000;
const belgian = { consent: true, context: { locale: "nl-BE" } } as const;
const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name });
const card = (page: Page, name: string) =>
  page.getByRole("link", { name: new RegExp(`^${name}`) }).last();

/** Opens the portfolio overview and returns the reader's portfolios from the API response. */
async function readBooks({ page, origin }: Opened) {
  const answer = page.waitForResponse((response) => response.url().includes("/api/portfolio?"));
  await page.goto(`${origin}/Profile/Wallet`);
  const { portfolios } = await (await answer).json();
  return portfolios as { name: string; performance: { currentValue: number } }[];
}

const money = (cents: bigint) => {
  const euros = String(cents / 100n).replace(/\B(?=(\d{3})+$)/g, ".");
  return `€ ${euros},${String(cents % 100n).padStart(2, "0")}`;
};

test("portfolios show what the books hold, and hide it from everybody at once", async () => {
  const app = await openApp(belgian);
  const { page, services, errors } = app;
  await services.order("PUT", "options", { "markets.time": Date.now() });
  await logIn(page, "noor");
  const books = await readBooks(app);
  const cents = books.map(({ performance }) =>
    BigInt(performance.currentValue.toFixed(2).replace(".", "")),
  );
  const total = page.getByText(money(cents.reduce((sum, each) => sum + each, 0n)), { exact: true });
  await total.waitFor();
  // The default portfolio comes first, and the others are sorted by name.
  const names = await page
    .getByText(/^(Zomerhuis|Club 20|Halve euro|Rond|Wereldaandelen)$/)
    .allInnerTexts();
  expect(names).toEqual(["Zomerhuis", "Club 20", "Halve euro", "Rond", "Wereldaandelen"]);

  await button(page, "Bedragen verbergen").click();
  await total.waitFor({ state: "detached" });
  await services.forgetRequests();
  await card(page, "Wereldaandelen").click();
  const tab = page.getByRole("tab", { name: "Posities" });
  await tab.waitFor();
  const worth = money(cents[books.findIndex(({ name }) => name === "Wereldaandelen")]).slice(2);
  expect(await page.content()).not.toContain(worth);
  // Share prices stay visible while the reader's amounts are hidden.
  await page.getByText(/^€ \d/).first().waitFor();
  await tab.click();
  await page
    .getByText(/^Positie: € •{4,7}$/)
    .first()
    .waitFor();
  expect(await page.getByText(/^Positie: .*\d/).count()).toBe(0);

  // Scrolling through all pages of the portfolio shows every holding exactly once.
  const seen = new Set<string>();
  await until(async () => {
    for (const text of await page.getByRole("link", { name: /Positie:/ }).allInnerTexts())
      seen.add(text.split("\n")[0]);
    await page.mouse.move(195, 600);
    await page.mouse.wheel(0, 900);
    return seen.size >= 45;
  });
  const asked = (await services.requests("vanta-lumeo/portfolio")).map(({ query }) => query);
  expect(asked.map((query) => Object(query).page)).toEqual(["0", "1", "2"]);
  const updatedAfter = new Date(Date.now() - 72 * HOUR).toISOString().slice(0, 10);
  expect(asked[0]).toMatchObject({ size: "20", updatedAfter });
  expect(errors).toEqual([]);
});

test("a portfolio is deleted for good, or says that it was not; the default one stays", async () => {
  const app = await openApp(belgian);
  const { page, origin, services } = app;
  await logIn(page, "noor");
  const askToDelete = async (name: string) => {
    await page.goto(`${origin}/Profile/Wallet`);
    await card(page, name).click();
    await button(page, "Wijzigen").click();
    await button(page, "Verwijderen").click();
  };
  const deletions = async () =>
    (await services.requests("/api/portfolio/")).filter(({ method }) => method === "DELETE").length;

  await askToDelete("Zomerhuis");
  await page.getByText("U kunt uw standaard portefeuille niet verwijderen.").waitFor();
  await button(page, "Ok").click();
  expect(await deletions()).toBe(0);

  const pages = [
    { status: 500, body: "" },
    { body: "<p>Maintenance</p>" },
    { body: '{"error":"Busy"}' },
  ];
  for (const failure of pages) {
    await page.route("**/api/portfolio/urn*", (route) => route.fulfill(failure));
    await askToDelete("Rond");
    await button(page, "Verwijderen").click();
    await page.getByText("Er liep iets mis.").waitFor();
    await button(page, "OK").click();
    await card(page, "Rond").waitFor();
    await page.unroute("**/api/portfolio/urn*");
  }

  // A slow response with the outdated portfolio list must not bring the deleted portfolio back.
  await services.switch(
    { match: "/api/portfolio?", delay: 600 },
    { match: "/api/portfolio/urn", delay: 200 },
  );
  await askToDelete("Rond");
  await button(page, "Verwijderen").click();
  await card(page, "Rond").waitFor({ state: "detached" });
  // The focus was on the deleted portfolio, and moves to the next one.
  await card(page, "Wereldaandelen").and(page.locator(":focus")).waitFor();
  await page.waitForTimeout(1000);
  expect(await card(page, "Rond").count()).toBe(0);
  expect(await deletions()).toBe(1);

  // The browser's forward button leads to the deleted portfolio, and from there to the wallet.
  await Promise.all([page.waitForResponse((answer) => answer.status() === 404), page.goForward()]);
  await page.waitForURL("**/Profile/Wallet");
  await card(page, "Zomerhuis").waitFor();
});

test("portfolios and positions that can't be read are no empty list; an empty one shows its arrow", async () => {
  const { page, origin } = await openApp(belgian);
  await logIn(page, "noor");
  const failure = page.getByText("Er liep iets mis.");
  for (const [path, service, list] of [
    ["/Profile/Wallet", /api\/portfolio\?/, "portfolios"],
    ["/Portfolio?urn=urn:portfolio:2", /vanta-lumeo\/portfolio/, "issues"],
    ["/Profile/Watchlist", /issuevalue/, "results"],
  ] as const) {
    await page.route(service, async (route) => {
      const json = await (await route.fetch()).json();
      await route.fulfill({ json: { ...json, [list]: json[list].map(() => ({ odd: true })) } });
    });
    await page.goto(origin + path);
    await failure.waitFor();
    await page.unroute(service);
    await page.getByRole("button", { name: "Opnieuw proberen" }).click();
    await failure.waitFor({ state: "detached" });
  }
  await page.goto(`${origin}/Portfolio?urn=urn:portfolio:6`);
  const arrow = await page.locator("img[src*=arrow_centered]").boundingBox();
  const bar = await button(page, "Terug").boundingBox();
  if (!arrow || !bar) throw new Error("The arrow or the bar below it is missing");
  expect(arrow.y + arrow.height).toBeLessThanOrEqual(bar.y);
});

test("the header leads to the default portfolio, says so once, and shows it to its reader only", async () => {
  const { page, origin, services } = await openApp(belgian);
  await logIn(page, "noor");
  const chip = page.getByTestId("tabbar_portfolio");
  const bubble = page.getByRole("dialog", { name: "Wist je dat" });
  await page.goto(`${origin}/Market/MarketOverview`);
  const closeBubble = bubble.getByRole("button", { name: "Sluiten" });
  for (let tabs = 0; tabs < 3; tabs++) {
    await page.keyboard.press("Tab");
    await closeBubble.and(page.locator(":focus")).waitFor();
  }
  await page.keyboard.press("Enter");
  await bubble.waitFor({ state: "detached" });
  await until(async () => (await storedText(page, "HEADER_PORTFOLIO_TOOLTIP")) === "SEEN");
  await page.reload();
  await chip.click();
  await page.getByRole("heading", { name: "Zomerhuis" }).waitFor();
  expect(await bubble.count()).toBe(0);
  await page.goBack();
  await page.getByTestId("tabbar_news").click();
  await chip.waitFor({ state: "detached" });

  await logOut(page, origin);
  await page.goto(origin);
  await services.switch({ match: "/api/portfolio", delay: 1000 });
  await logIn(page, "louis");
  await page.goto(`${origin}/Profile/Wallet`);
  const empty = page.getByText("Maak een beleggingsportefeuille aan");
  const earlier = page.getByText(/Zomerhuis|€/);
  while (!(await empty.isVisible())) expect(await earlier.count()).toBe(0);
  expect(await earlier.count()).toBe(0);
});
