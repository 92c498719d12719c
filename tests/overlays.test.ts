import type { Page } from "playwright-core";
import { closeAll, type Opened, openApp, openLink } from "./support/harness";
import { logIn } from "./support/login";

afterAll(closeAll);

const POSITION = "portfolioUrn=urn:portfolio:2&issueUrn=urn:issue:101";
const covers = (page: Page) => page.getByRole("button", { name: /^[a-z]+dag \d+ [a-z]+ \d{4}/ });

type Overlay = {
  path: string;
  open: (page: Page) => Promise<unknown>;
  find: (page: Page) => ReturnType<Page["locator"]>;
};

/** What can lie on top of a screen, and the path of a screen that can open it. */
const OVERLAYS: Record<string, Overlay> = {
  drawer: {
    path: "/News/MostRead",
    open: (page) => page.getByTestId("tabbar_drawer_icon_button").click(),
    find: (page) => page.getByTestId("drawer_scrollview"),
  },
  "trade form": {
    path: `/TransactionHistory?${POSITION}`,
    open: (page) => page.getByRole("button", { name: "Nieuwe transactie" }).click(),
    find: (page) => page.getByLabel("Transactiekoers"),
  },
  "transactions sheet": {
    path: "/issue/102",
    open: (page) => page.getByRole("button", { name: "Mijn positie", expanded: false }).click(),
    find: (page) => page.getByRole("button", { name: "Mijn positie", expanded: true }),
  },
  newspaper: {
    path: "/PrintEditionNewspaper",
    open: (page) => covers(page).first().click(),
    find: (page) => page.getByTestId("edition_reader"),
  },
  dialog: {
    path: "/Menu/About",
    open: (page) => page.getByTestId("clear_").click(),
    find: (page) => page.getByRole("alertdialog"),
  },
};

/** Links from outside the app, and what each shows on a phone. */
const LINKS: Record<string, (page: Page) => ReturnType<Page["locator"]>> = {
  "vanta://watchlist": (page) => page.getByTestId("watchlist_view"),
  "vanta://issue/104": (page) => page.getByTestId("stock_view"),
  "widget-deeplink://podcast?clipId=475": (page) => page.getByTestId("full_player_scrollview"),
  "vanta://newspaper": (page) => page.getByTestId("edition_reader"),
};

async function openOverlay({ page, origin }: Opened, { path, open, find }: Overlay) {
  await page.goto(origin + path);
  await open(page);
  await find(page).waitFor();
}

test.each(["phone", "tablet"] as const)(
  "on a %s, a link shows its screen whatever lies on top",
  async (device) => {
    const app = await openApp({ consent: true, device });
    await logIn(app.page, "noor");
    const links = {
      ...LINKS,
      ...(device === "tablet" && { "vanta://newspaper": (page: Page) => covers(page).first() }),
    };
    for (const overlay of Object.values(OVERLAYS)) {
      for (const [link, find] of Object.entries(links)) {
        await openOverlay(app, overlay);
        await openLink(app.page, link);
        // A trial click waits until nothing covers the element.
        await find(app.page).click({ trial: true });
      }
    }
  },
  240_000,
);

test.each(Object.entries(OVERLAYS))(
  "Back closes the %s and nothing else",
  async (_name, overlay) => {
    const app = await openApp({ consent: true });
    const { page } = app;
    await logIn(page, "noor");
    await openOverlay(app, overlay);
    const address = page.url();
    await page.goBack();
    await overlay.find(page).waitFor({ state: "hidden" });
    expect(page.url()).toBe(address);
    await overlay.open(page);
    await overlay.find(page).waitFor();
  },
);

test("Back closes the date picker first, and the trade form keeps what was typed", async () => {
  const app = await openApp({ consent: true });
  const { page, origin } = app;
  await logIn(page, "noor");
  await page.getByTestId("tabbar_podcast").click();
  await page.waitForURL("**/Podcasts/RecentEpisodes");
  await openOverlay(app, OVERLAYS["trade form"]);
  const price = page.getByLabel("Transactiekoers");
  const dialogs = page.locator("[aria-modal=true]");
  await price.fill("12,34");
  await page.getByRole("button", { name: "Datum transactie" }).click();
  await dialogs.nth(1).waitFor();
  await page.goBack();
  await dialogs.nth(1).waitFor({ state: "detached" });
  expect(await price.inputValue()).toContain("12");
  await page.goBack();
  await price.waitFor({ state: "hidden" });
  await page.goBack();
  await page.waitForURL(`${origin}/Podcasts/RecentEpisodes`);
});

test("after a link has closed several overlays, each press on Back leaves a screen", async () => {
  const app = await openApp({ consent: true });
  const { page, origin } = app;
  await logIn(page, "noor");
  await page.getByTestId("tabbar_podcast").click();
  await page.waitForURL("**/Podcasts/RecentEpisodes");
  await openLink(page, "vanta://issue/102");
  const sheet = OVERLAYS["transactions sheet"];
  await sheet.open(page);
  await page.getByRole("button", { name: "Nieuwe transactie" }).click();
  await page.getByRole("button", { name: "Datum transactie" }).click();
  await page.locator("[aria-modal=true]").nth(1).waitFor();
  await openLink(page, "widget-deeplink://podcast?clipId=475");
  await page.getByTestId("full_player_scrollview").waitFor();
  await page.goBack();
  await page.waitForURL("**/issue/102");
  await page.goBack();
  await page.waitForURL(`${origin}/Podcasts/RecentEpisodes`);
});
