import type { Page } from "playwright-core";
import { closeAll, type Opened, openApp, show, until } from "./support/harness";
import { logIn, logOut } from "./support/login";

afterAll(closeAll);

const HOUR = 3_600_000;
const belgian = { consent: true, context: { locale: "nl-BE" } } as const;
const button = (page: Page, name: string | RegExp) => page.getByRole("button", { name });
const price = (page: Page) => page.getByLabel("Transactiekoers");
const quantity = (page: Page) => page.getByLabel("Aantal deelbewijzen");
const failure = (page: Page) =>
  page.getByText("Er is een fout opgetreden bij het toevoegen van de transactie");

/**
 * Formats an amount in euros as the app shows it. The portfolio service's amounts have at most two
 * decimals.
 */
function money(amount: number, sign = "€ "): string {
  const [euros, cents] = amount.toFixed(2).split(".");
  return `${sign}${euros.replace(/\B(?=(\d{3})+$)/g, ".")},${cents}`;
}

type Position = { urn: string; amount: number; currentValue: number; yield: number };
type Book = { urn: string; name: string; performance: { currentValue: number }; items: Position[] };

/** Returns functions that call the service directly, as the reader's other devices would. */
async function otherDevice({ origin, services }: Opened) {
  const [{ headers }] = (await services.requests("/portfolio")).slice(-1);
  const order = async (method: string, path: string, body?: object) => {
    const answer = await fetch(`${origin}/api/portfolio${path}`, {
      method,
      headers: {
        authorization: String(headers.authorization),
        ...(body && { "content-type": "application/json" }),
      },
      body: body && JSON.stringify(body),
    });
    if (!answer.ok) throw new Error(`${method} ${path}: ${await answer.text()}`);
    return answer.json();
  };
  return {
    trade: (portfolioUrn: string, trade: object) =>
      order("POST", `/${portfolioUrn}/transaction`, trade),
    correct: (transactionUrn: string, trade: object) =>
      order("PATCH", `/transaction/${transactionUrn}`, trade),
    edit: (portfolioUrn: string, settings: object) => order("PATCH", `/${portfolioUrn}`, settings),
    readBooks: async (): Promise<Book[]> => (await order("GET", "?extended=true")).portfolios,
  };
}

const openHistory = async ({ page, origin }: Opened, portfolioUrn: string, issueUrn: string) => {
  await page.goto(`${origin}/TransactionHistory?portfolioUrn=${portfolioUrn}&issueUrn=${issueUrn}`);
  await button(page, /^Wijzigen/)
    .first()
    .waitFor();
};

const trades = async ({ services }: Opened) =>
  (await services.requests("/transaction")).filter(({ method }) => method !== "GET");

const finishForm = (page: Page) => price(page).waitFor({ state: "detached" });

/**
 * Intercepts the matching requests, and lets `change` edit each JSON response before the app
 * receives it.
 */
const rewrite = <Answer>(page: Page, address: RegExp, change: (answer: Answer) => void) =>
  page.route(address, async (route) => {
    const json = await (await route.fetch()).json();
    change(json);
    await route.fulfill({ json });
  });

/** Delays the matching requests, and returns a function that lets them continue. */
async function hold(page: Page, address: string | RegExp): Promise<() => void> {
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route(address, (route) => released.then(() => route.continue()));
  return release;
}

/** Logs out in a second tab, and returns to the first one. */
async function logOutBeside({ page, origin }: Opened): Promise<void> {
  await logOut(await page.context().newPage(), origin);
  // Chromium can crash when a tab behind another one reloads while Playwright emulates its focus.
  await page.bringToFront();
}

const ISSUES = [
  { urn: "urn:issue:102", price: 318.45, sign: "€ " },
  { urn: "urn:issue:222", price: 455.5, sign: "" },
  { urn: "urn:issue:231", price: 171.8, sign: "$ " },
];

test("after a year of trading, list, portfolio and history show what the books hold", async () => {
  const app = await openApp(belgian);
  const { page, origin, services, errors } = app;
  await services.order("PUT", "options", { "markets.time": Date.now() });
  await logIn(page, "noor");

  const urns: string[] = [];
  for (const [index, name] of [
    "Jaar één voor de kleinkinderen en hun ouders",
    "Jaar twee",
  ].entries()) {
    await page.goto(`${origin}/Profile/Wallet`);
    await page.getByRole("link", { name: "Portefeuille toevoegen" }).click();
    await button(page, "Toevoegen").click();
    await page.getByText("Naam is verplicht").waitFor();
    await page.getByLabel("Naam").fill(`${name}<`);
    await page.getByText("Naam bevat ongeldige tekens").waitFor();
    await page.getByLabel("Naam").fill(name);
    if (index) await page.getByRole("checkbox").click();
    await button(page, "Toevoegen").click();
    await page.getByRole("heading", { name }).waitFor();
    urns.push(new URL(page.url()).searchParams.get("urn") ?? "");
    await page.goBack();
    // The new default portfolio is listed first.
    const first = page.getByText(/^(Zomerhuis|Jaar twee)$/).first();
    await until(async () => (await first.innerText()) === (index ? name : "Zomerhuis"));
  }
  const { trade, readBooks } = await otherDevice(app);

  const held = new Map<string, number>();
  let count = 0;
  for (let round = 0; round < 5; round++) {
    // The test creates a batch of trades dated one week apart, some of which sell part of a
    // holding.
    for (let each = 0; each < 9; each++, count++) {
      const issue = ISSUES[count % 3];
      const portfolio = urns[Math.floor(count / 3) % 2];
      const key = portfolio + issue.urn;
      const before = held.get(key) ?? 0;
      const isSell = before > 3 && count % 4 === 0;
      const amount = isSell ? Math.floor(before / 3) : 3 + (count % 7);
      held.set(key, before + (isSell ? -amount : amount));
      await trade(portfolio, {
        issueUrn: issue.urn,
        type: isSell ? 2 : 1,
        amount,
        createdOn: new Date(Date.UTC(2025, 0, 1 + count * 7, 10)).toISOString(),
        issueExchangeRate: issue.price + count / 100,
      });
    }
    // The last trade of each batch is typed into the trade form, in everyday number notations.
    const issue = ISSUES[round % 3];
    const portfolio = urns[round % 2];
    const key = portfolio + issue.urn;
    const isSell = round % 2 === 1;
    const [typed, shown] = [
      ["1.250,5", 1250.5],
      ["12.5", 12.5],
      ["1 250,05", 1250.05],
      ["0,01", 0.01],
      ["€ 99", 99],
    ][round] as [string, number];
    await openHistory(app, portfolio, issue.urn);
    await button(page, "Nieuwe transactie").click();
    await price(page).press("Control+a");
    await price(page).pressSequentially(typed);
    await quantity(page).fill("2");
    expect(await price(page).inputValue()).toBe(
      money(shown, issue.sign) + (issue.sign ? "" : " GBX"),
    );
    await button(page, isSell ? "Verkopen" : "Aankopen").dblclick();
    await finishForm(page);
    held.set(key, (held.get(key) ?? 0) + (isSell ? -2 : 2));
    expect((await trades(app)).at(-1)?.body).toMatchObject({
      type: isSell ? 2 : 1,
      amount: 2,
      issueExchangeRate: shown,
    });

    // The portfolio screen must show the new totals without a reload.
    const book = (await readBooks()).find(({ urn }) => urn === portfolio);
    const position = book?.items.find(({ urn }) => urn === issue.urn);
    if (!book || !position) throw new Error("The books lack the position");
    expect(position.amount).toBe(held.get(key));
    const text = await page.getByText("Mijn positie").locator("xpath=../..").innerText();
    const gain = money(position.yield).replace("€ ", position.yield > 0 ? "€ +" : "€ ");
    expect(text.split("\n")).toEqual([
      "Mijn positie",
      String(position.amount),
      "Waarde",
      money(position.currentValue),
      "Winst/verlies",
      gain,
    ]);
    const total = money(shown * 2, issue.sign) + (issue.sign ? "" : " GBX");
    await page.getByText(total, { exact: true }).first().waitFor();

    await page.goto(`${origin}/Portfolio?urn=${portfolio}`);
    await page.getByRole("tab", { name: "Posities" }).click();
    await page.getByText(`Positie: ${money(position.currentValue)}`).waitFor();
    await page.getByText(`×\u00a0${position.amount}`, { exact: true }).first().waitFor();
    await page.goto(`${origin}/Profile/Wallet`);
    await page.getByText(money(book.performance.currentValue), { exact: true }).first().waitFor();
  }
  expect(await trades(app)).toHaveLength(50);

  await openHistory(app, urns[0], ISSUES[0].urn);
  const before = held.get(urns[0] + ISSUES[0].urn) ?? 0;
  const edit = button(page, /^Wijzigen: Aankoop/).first();
  // In the trade history, a long name must not push the edit button off the screen.
  const place = await edit.boundingBox();
  expect(place && place.x + place.width).toBeLessThan(370);
  await edit.click();
  await quantity(page).fill("5");
  await button(page, "Update").click();
  await finishForm(page);
  await page.getByText(String(before + 3), { exact: true }).waitFor();

  // A dividend is not a trade, so the reader cannot edit it.
  await openHistory(app, "urn:portfolio:1", ISSUES[0].urn);
  await page.getByText("Dividend", { exact: true }).waitFor();
  expect(await button(page, /^Wijzigen/).count()).toBe(3);

  await page.goto(`${origin}/Profile/Wallet`);
  await page.getByRole("link", { name: /^Jaar één/ }).click();
  await button(page, "Wijzigen").click();
  await button(page, "Verwijderen").click();
  await button(page, "Verwijderen").click();
  await page.getByRole("link", { name: /^Jaar één/ }).waitFor({ state: "detached" });
  const books = await readBooks();
  expect(books.map(({ urn }) => urn)).not.toContain(urns[0]);
  const worth = books.reduce((sum, { performance }) => sum + performance.currentValue, 0);
  await page.getByText(money(worth), { exact: true }).waitFor();
  expect(errors).toEqual([]);
});

test("no trade is lost without a word, sent twice or sent later", async () => {
  const app = await openApp(belgian);
  const { page, services } = app;
  await logIn(page, "noor");
  await openHistory(app, "urn:portfolio:1", "urn:issue:102");
  await services.forgetRequests();
  await button(page, "Nieuwe transactie").click();

  // Even when timers do not run, the first key typed must replace the old price in the field, and
  // later keys must be appended.
  await price(page).waitFor();
  await page.clock.install();
  await page.clock.pauseAt(Date.now() + 1000);
  await price(page).focus();
  await page.keyboard.type("1");
  await page.clock.runFor(1000);
  await page.keyboard.type(" 250,05");
  expect(await price(page).inputValue()).toBe("1 250,05");
  await page.clock.resume();

  // The trade form shows a message and sends nothing when the input is invalid.
  for (const [typed, message] of [
    ["0", "Transactiekoers is ongeldig"],
    ["12,345", "Transactiekoers is ongeldig"],
    ["-1", "Transactiekoers is ongeldig"],
    ["12-3", "Transactiekoers is ongeldig"],
  ]) {
    await price(page).fill(typed);
    await button(page, "Aankopen").click();
    await page.getByText(message).waitFor();
  }
  await price(page).fill("300,10");
  const wrongField = quantity(page).and(page.locator(":focus[aria-invalid=true]"));
  for (const typed of ["0", "2,5", ""]) {
    await quantity(page).fill(typed);
    await button(page, "Aankopen").click();
    await page.getByText("Aantal deelbewijzen is ongeldig").waitFor();
    await wrongField.waitFor();
  }
  await quantity(page).fill("14");
  await button(page, "Verkopen").click();
  await page.getByText(/overschrijdt het aantal in je portefeuille/).waitFor();
  await wrongField.waitFor();
  expect(await trades(app)).toEqual([]);

  const failsAndKeeps = async () => {
    await button(page, "Aankopen").click();
    await failure(page).waitFor();
    await button(page, "OK").click();
    expect([await price(page).inputValue(), await quantity(page).inputValue()]).toEqual([
      "€ 300,10",
      "14",
    ]);
  };
  await page.route("**/transaction", (route) => route.fulfill({ body: "<html></html>" }));
  await failsAndKeeps();
  await page.unroute("**/transaction");
  await services.switch({ match: "/transaction$", status: 500 });
  await failsAndKeeps();
  await services.restore();
  await page.context().setOffline(true);
  await failsAndKeeps();
  await page.context().setOffline(false);
  await page.waitForTimeout(500);
  expect(await trades(app)).toHaveLength(1);

  // The service records the trade but the response is lost. The reader sees an error alert, and the
  // trade still appears in the portfolio.
  await page.route("**/transaction", async (route) => {
    await route.fetch();
    await route.abort();
  });
  await failsAndKeeps();
  await page.unroute("**/transaction");
  await page.getByText("27", { exact: true }).waitFor();
  expect(await trades(app)).toHaveLength(2);

  // Pressing again sends the same trade, which is booked once. A new form is a trade of its own.
  await button(page, "Aankopen").click();
  await finishForm(page);
  await button(page, "Nieuwe transactie").click();
  await price(page).fill("300,10");
  await quantity(page).fill("14");
  await button(page, "Aankopen").click();
  await finishForm(page);
  await page.getByText("41", { exact: true }).waitFor();

  // If the reader closes the trade form while a trade is being saved, a failure is still reported,
  // and a trade form opened since then stays open.
  await button(page, "Nieuwe transactie").click();
  await services.switch({ match: "/transaction$", status: 500, delay: 3000 });
  await button(page, "Aankopen").click();
  await page.keyboard.press("Escape");
  await finishForm(page);
  await button(page, "Nieuwe transactie").click();
  await quantity(page).fill("7");
  await failure(page).waitFor();
  await button(page, "OK").click();
  expect(await quantity(page).inputValue()).toBe("7");
  await services.restore();

  // Another browser tab logs out while this tab is saving a trade. The device's clock is ahead.
  await page.clock.setSystemTime(Date.now() + HOUR);
  const { readBooks } = await otherDevice(app);
  await services.forgetRequests();
  await services.switch({ match: "/transaction$", delay: 4000 });
  await button(page, "Aankopen").click();
  await logOutBeside(app);
  await finishForm(page);
  expect(await trades(app)).toHaveLength(1);
  const [{ items }] = await readBooks();
  expect(items.find(({ urn }) => urn === "urn:issue:102")?.amount).toBe(48);
});

test("a share is found and bought; the sheet of its page shows and changes the position", async () => {
  const app = await openApp(belgian);
  const { page, origin, services } = app;
  await logIn(page, "noor");
  // A stock page shows the position in the default portfolio. The large portfolio is made the
  // default, so that its positions arrive in several pages.
  await page.goto(`${origin}/EditPortfolio?portfolioUrn=urn:portfolio:2`);
  await page.getByRole("checkbox", { name: "Instellen als standaard portefeuille" }).click();
  await button(page, "Bewaren").click();
  await page.getByRole("heading", { name: "Wereldaandelen" }).waitFor();
  await page.getByRole("link", { name: "Nieuwe transactie" }).click();
  await page.getByTestId("search_text_input").fill("heiv");
  // Playwright waits until a link is enabled, here by the arrival of the price, but not for a text in
  // it. This security's last price has four decimals, which the price field must round to two.
  await page.getByRole("link", { name: /^Heivonck/ }).click();
  await price(page).waitFor();
  expect(await price(page).inputValue()).toBe("€ 12,35");
  expect(await quantity(page).inputValue()).toBe("");
  const isHeld = (await button(page, "Verkopen").count()) === 1;
  await button(page, "Aankopen").click();
  await page.getByText("Aantal deelbewijzen is verplicht").waitFor();
  await quantity(page).fill("1000");
  await button(page, "Aankopen").click();
  await page.getByRole("heading", { name: "Wereldaandelen" }).waitFor();
  expect(isHeld).toBe(false);

  await page.goto(`${origin}/issue/306`);
  const toggle = button(page, "Mijn positie");
  await toggle.waitFor();
  expect(await button(page, "Nieuwe transactie").count()).toBe(0);
  await toggle.press("Enter");
  await button(page, /^Wijzigen/).waitFor();
  // The focus stays in the open bottom sheet.
  await toggle.press("Shift+Tab");
  await button(page, /^Wijzigen/)
    .and(page.locator(":focus"))
    .waitFor();
  // Escape closes only the trade form; the bottom sheet from which it was opened stays open.
  await button(page, "Nieuwe transactie").click();
  await quantity(page).press("Escape");
  await finishForm(page);
  expect(await toggle.getAttribute("aria-expanded")).toBe("true");
  // The request for the list of portfolios is left unanswered, to check that saving a trade does
  // not wait for it.
  await services.switch({ match: "/api/portfolio?", silent: true });
  await button(page, "Nieuwe transactie").click();
  await quantity(page).fill("1000");
  await button(page, "Verkopen").click();
  // The whole holding is sold, so its row disappears from the portfolio.
  await toggle.waitFor({ state: "detached", timeout: 8000 });
  expect(await page.getByTestId("stock_header_lastprice").isVisible()).toBe(true);
  await services.restore();
  await openHistory(app, "urn:portfolio:2", "urn:issue:306");
  await page.getByRole("heading", { name: "Heivonck" }).waitFor();
});

test("a trade is booked on the day that the form shows, which is today unless it is changed", async () => {
  const app = await openApp(belgian);
  const { page } = app;
  await logIn(page, "noor");
  await rewrite<{ transactions: { createdOn: string }[] }>(page, /transactionhistory/, (answer) => {
    answer.transactions[0].createdOn = new Date(Date.now() + 40 * 24 * HOUR).toISOString();
  });
  await openHistory(app, "urn:portfolio:1", "urn:issue:102");
  const lastBody = async () => (await trades(app)).at(-1)?.body as { createdOn: string };
  await button(page, "Nieuwe transactie").click();
  await button(page, "Aankopen").click();
  await finishForm(page);
  expect(Date.parse((await lastBody()).createdOn)).toBeLessThanOrEqual(Date.now());
  expect(Object.keys(await lastBody()).join()).toBe(
    "issueUrn,type,amount,createdOn,issueExchangeRate",
  );

  const typeDate = async (keys: string) => {
    await button(page, /^Datum transactie/).click();
    const field = page.locator("input[type=date]");
    await field.fill("");
    await field.pressSequentially(keys);
    await button(page, "Bevestig").click();
    await field.waitFor({ state: "detached" });
  };
  await button(page, /^Wijzigen: Aankoop/)
    .first()
    .click();
  for (const keys of [`0101${new Date().getFullYear() + 1}`, "010125", "0101"]) {
    await typeDate(keys);
    await page.getByText("Datum transactie is ongeldig").waitFor();
    await button(page, "Update").click();
    await button(page, /^Datum transactie/)
      .and(page.locator(":focus"))
      .waitFor();
  }
  await typeDate("03032025");
  // A date that was cancelled does not come back when the date picker opens again.
  await button(page, /^Datum transactie/).click();
  await page.locator("input[type=date]").fill("2025-03-04");
  await button(page, "Annuleer").click();
  await page.locator("input[type=date]").waitFor({ state: "detached" });
  await button(page, /^Datum transactie/).click();
  expect(await page.locator("input[type=date]").inputValue()).toBe("2025-03-03");
  await button(page, "Bevestig").click();
  await page.locator("input[type=date]").waitFor({ state: "detached" });
  await button(page, "Update").click();
  await finishForm(page);
  expect(await trades(app)).toHaveLength(2);
  expect(new Date((await lastBody()).createdOn).toDateString()).toBe("Mon Mar 03 2025");
  expect(Object.keys(await lastBody()).join()).toBe("issueUrn,amount,issueExchangeRate,createdOn");
});

test("the form takes no press that was meant for something else", async () => {
  const app = await openApp(belgian);
  const { page, origin, services } = app;
  await logIn(page, "noor");
  const release = await hold(page, /portfolio.*2\?.*page=1/);
  await page.goto(`${origin}/AddPortfolioIssue?portfolioUrn=urn:portfolio:2`);
  await page.getByTestId("search_text_input").fill("Sluyswijk");
  await page.getByRole("link", { name: /^Sluyswijk/ }).click();
  await button(page, "Aankopen").hover();
  const place = await button(page, "Aankopen").boundingBox();
  const arrived = page.waitForEvent("requestfinished", (request) => /page=1/.test(request.url()));
  release();
  await arrived;
  await quantity(page).fill("1");
  expect(await button(page, "Aankopen").boundingBox()).toEqual(place);
  await button(page, "Sluiten").last().click();
  await finishForm(page);
  await page.getByRole("link", { name: /^Sluyswijk/ }).click();
  await button(page, "Verkopen").waitFor();
  // After a trade, the form's page leads to the portfolio, even if it was opened by its address.
  await quantity(page).fill("1");
  await button(page, "Aankopen").click();
  await page.getByRole("heading", { name: "Wereldaandelen" }).waitFor();
  await services.forgetRequests();

  // Pausing the page's clock freezes the trade form at the start of its opening animation.
  await page.clock.install();
  await openHistory(app, "urn:portfolio:1", "urn:issue:102");
  await page.clock.pauseAt(Date.now() + HOUR / 60);
  await button(page, /^Wijzigen/)
    .first()
    .dispatchEvent("click");
  await button(page, "Update").click({ force: true });
  await page.mouse.click(5, 5);
  await page.clock.resume();
  await quantity(page).fill("2");
  await button(page, "Update").click();
  await finishForm(page);
  expect((await trades(app)).map(({ body }) => body)).toMatchObject([{ amount: 2 }]);
});

test("a retry brings the position too, and a sale that fails during a logout says so", async () => {
  const app = await openApp(belgian);
  const { page, origin, services } = app;
  await logIn(page, "noor");
  await services.switch({ match: "portfolio/urn", status: 404 });
  await page.goto(
    `${origin}/TransactionHistory?portfolioUrn=urn:portfolio:1&issueUrn=urn:issue:102`,
  );
  const retry = button(page, /opnieuw/i);
  await retry.waitFor();
  await services.restore();
  await retry.click();
  await page.getByText("13", { exact: true }).waitFor();

  const sent = page.waitForRequest("**/transaction");
  const release = await hold(page, "**/transaction");
  await services.switch({ match: "/transaction$", status: 500 });
  await button(page, "Nieuwe transactie").click();
  await button(page, "Verkopen").click();
  await sent;
  await logOutBeside(app);
  release();
  await failure(page).waitFor();
  await Promise.all([page.waitForEvent("load"), button(page, "OK").click()]);
});

test("correcting a trade keeps what another device has corrected in the meantime", async () => {
  const app = await openApp(belgian);
  const { page } = app;
  await logIn(page, "noor");
  const answer = page.waitForResponse(/transactionhistory/);
  await openHistory(app, "urn:portfolio:1", "urn:issue:102");
  const { transactions } = await (await answer).json();
  const { urn, createdOn } = transactions.find(({ type }: { type: number }) => type === 4);
  const { correct } = await otherDevice(app);
  const onDevice = (amount: number, issueExchangeRate: number) =>
    correct(urn, { issueUrn: "urn:issue:102", amount, createdOn, issueExchangeRate });

  // The list is still the old one when the form opens.
  await onDevice(8, 300.1);
  await button(page, /^Wijzigen: Aankoop/)
    .first()
    .click();
  await until(async () => (await price(page).inputValue()) === "€ 300,10");
  await quantity(page).fill("9");
  await onDevice(20, 1234.56);
  await show(page, "hidden");
  await show(page, "visible");
  await until(async () => (await price(page).inputValue()) === "€ 1.234,56");
  await button(page, "Update").click();
  await finishForm(page);
  expect((await trades(app)).at(-1)?.body).toEqual({
    issueUrn: "urn:issue:102",
    amount: 9,
    issueExchangeRate: 1234.56,
    createdOn: new Date(createdOn).toISOString(),
  });
});

test("the edit form of a portfolio sends fresh values for the fields that were not touched", async () => {
  const app = await openApp(belgian);
  const { page, origin, services } = app;
  await logIn(page, "noor");
  await page.clock.install();
  await page.goto(`${origin}/EditPortfolio?portfolioUrn=urn:portfolio:2`);
  await page.getByLabel("Omschrijving").fill("Getypt");
  const { edit } = await otherDevice(app);
  await edit("urn:portfolio:2", { name: "Eerst", note: "Eerst", default: false });
  await page.clock.fastForward(61_000);
  await until(async () => (await page.getByLabel("Naam").inputValue()) === "Eerst");
  await edit("urn:portfolio:2", { name: "Elders", note: "Ook elders", default: true });
  await show(page, "hidden");
  await show(page, "visible");
  await page.getByText("Ingesteld als standaard portefeuille").waitFor();
  await button(page, "Bewaren").click();
  await button(page, "Bewaren").waitFor({ state: "detached" });
  const changes = (await services.requests("/api/portfolio/")).filter(
    ({ method }) => method === "PATCH",
  );
  expect(changes.at(-1)?.body).toEqual({ name: "Elders", note: "Getypt", default: true });
});
