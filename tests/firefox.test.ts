import { firefox } from "playwright-core";
import { findFirefox } from "./support/browser";
import { closeAll, getBrowser, openApp, ready, WINDOWS } from "./support/harness";
import { logIn } from "./support/login";

afterAll(closeAll);

const executablePath = findFirefox();
/** On a busy machine, Firefox takes much longer than Chromium. */
const LIMIT = 300_000;
const testInFirefox = executablePath ? test : test.skip;

testInFirefox(
  "readers of Firefox log in, read on, and book a trade",
  async () => {
    await getBrowser(() => firefox.launch({ channel: "moz-firefox", executablePath }));
    const { page, origin, services } = await openApp({ consent: true });
    await logIn(page, "noor");

    const title = page.getByTestId("article_title").filter({ visible: true });
    await page.getByText("Stavoort biedt 900 miljoen op").first().click();
    await title.waitFor();
    await page.waitForURL("**/blogOrArticle/10201");
    await page.mouse.move(200, 400);
    await page.mouse.wheel(WINDOWS.phone.width, 0);
    await page.waitForURL((url) => !url.pathname.endsWith("/10201"));
    const next = await title.innerText();
    await page.reload();
    await title.filter({ hasText: next }).waitFor();
    await page.goBack();
    await ready(page).waitFor();

    const history = "/TransactionHistory?portfolioUrn=urn:portfolio:1&issueUrn=urn:issue:102";
    await page.goto(origin + history);
    await page.getByRole("button", { name: "Nieuwe transactie" }).click();
    // React doesn't hear what Playwright fills in here, so the test types.
    const price = page.getByLabel("Transactiekoers");
    await price.press("Control+a");
    await price.pressSequentially("12,5");
    await page.getByLabel("Aantal deelbewijzen").pressSequentially("2");
    await page.getByRole("button", { name: "Aankopen" }).click();
    await price.waitFor({ state: "detached" });
    const trade = (await services.requests("/transaction")).find(({ method }) => method === "POST");
    expect(trade?.body).toMatchObject({ issueExchangeRate: 12.5, amount: 2 });
    const reports = JSON.stringify(await services.requests("/monitoring/events"));
    expect(reports).toContain('"type":"start"');
    expect(reports).not.toContain('"type":"crash"');
  },
  LIMIT,
);
