import { seriousFindings } from "./support/accessibility";
import { type AppOptions, closeAll, type Opened, openApp, ready, until } from "./support/harness";
import { logIn, type READERS } from "./support/login";

/**
 * Loads URLs of every area directly. To save time, each URL is tested in only one of the
 * scenarios listed below; with `MATRIX=1` it is tested in all of them.
 */
const addressesOf = (brand: AppOptions["brand"]) => [
  "/",
  "/News/Headlines",
  "/News/MostRecent",
  "/News/MostRead",
  "/News/PoliticsEconomics",
  "/News/Entrepreneurship",
  "/News/Opinion",
  "/News/Culture",
  "/Market/MarketOverview",
  "/Market/MarketNews",
  "/Market/Board",
  "/Podcasts/RecentEpisodes",
  "/Podcasts/AllEpisodes",
  "/Podcasts/AudioArticles",
  "/Profile/PersonalizedNews",
  "/Profile/Wallet",
  "/Profile/Watchlist",
  "/Profile/Bookmarks",
  // Article ids begin with 1 for the Vanta brand and with 2 for the Lumeo brand.
  ...[803, 901, 1013].map((id) => `/blogOrArticle/${(brand === "lumeo" ? 20_000 : 10_000) + id}`),
  "/issue/101",
  "/Index?urn=urn:issue:901",
  "/Search",
  "/Search?searchIssues=true",
  "/SearchIssues",
  "/Keywords",
  "/PrintEditionNewspaper",
  "/TrackPlayer",
  "/Playlist?mediaId=spaarpot",
  "/SingleVideo?videoId=816",
  "/Menu",
  "/Menu/Notifications",
  "/Menu/AccountSettings",
  "/Menu/About",
  "/Menu/Help",
  "/Menu/Privacy",
  "/Menu/Darkmode",
  "/Menu/ReadState",
  "/Licenses",
  "/Mirelo",
  "/Mirelo/Food",
  "/Mirelo/Guide",
  "/Mirelo/MireloSearch",
  "/mireloGuide/travel",
  "/MarketWatchlist",
  "/MarketWallet",
  "/Portfolio?urn=urn:portfolio:2",
  "/NewPortfolio",
  "/EditPortfolio?portfolioUrn=urn:portfolio:2",
  "/AddPortfolioIssue?portfolioUrn=urn:portfolio:2",
  "/TransactionHistory?portfolioUrn=urn:portfolio:2&issueUrn=urn:issue:101",
  "/nowhere/at/all",
];

type State = AppOptions & {
  reader?: keyof typeof READERS;
  /** The backend services become slow or unreachable after the reader's first visit. */
  services?: "slow" | "dead";
};

const STATES: State[] = [
  { brand: "vanta", device: "phone", scheme: "light" },
  { brand: "lumeo", device: "tablet", scheme: "dark", reader: "louis" },
  { brand: "vanta", device: "tablet", scheme: "light", reader: "noor", services: "slow" },
  { brand: "lumeo", device: "phone", scheme: "dark", services: "dead" },
  { brand: "vanta", device: "phone", scheme: "dark", reader: "noor", fontScale: 2 },
];

const TIME = process.env.MATRIX ? 30 * 60_000 : 180_000;

const isNetwork = (error: string) => /Failed to load resource|ERR_|status of \d+/.test(error);

afterAll(closeAll);

/** Returns whether the page shows text and no loader. */
async function isThere({ page }: Opened): Promise<boolean> {
  const text = await page.locator("body").innerText();
  return text.trim().length > 15 && (await page.getByRole("progressbar").count()) === 0;
}

test.each(STATES)(
  "each address opens: %j",
  async (state) => {
    const { reader, services, ...options } = state;
    const app = await openApp({ ...options, consent: true });
    const { page, origin, errors } = app;
    await ready(page).waitFor();
    if (reader) await logIn(page, reader);
    if (services === "slow") await app.services.switch({ match: "/api/", delay: 700 });
    if (services === "dead") await app.services.switch({ match: "/api/", status: 0 });

    const turn = STATES.indexOf(state);
    const mine = addressesOf(state.brand).filter(
      (_, i) => process.env.MATRIX || i % STATES.length === turn,
    );
    const faults: string[] = [];
    for (const address of mine) {
      errors.length = 0;
      const target = new URL(address, origin);
      target.searchParams.set("device", state.device ?? "phone");
      if (state.fontScale) target.searchParams.set("fontScale", String(state.fontScale));
      await page.goto(target.href);
      const late = new Promise<"late">((resolve) => setTimeout(resolve, 30_000, "late"));
      if ((await Promise.race([until(() => isThere(app)), late])) === "late")
        faults.push(`${address}: empty or still loading`);
      const found = [
        ...errors.filter((error) => !isNetwork(error)),
        ...(await seriousFindings(page)),
      ];
      if ((await page.getByRole("main").count()) !== 1) found.push("has not one main landmark");
      faults.push(...found.map((fault) => `${address}: ${fault}`));
    }
    expect(faults).toEqual([]);
  },
  TIME,
);
