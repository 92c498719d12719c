import { closeAll, type Opened, openApp, show, until } from "./support/harness";
import { logIn } from "./support/login";

const SECOND = 1000;
const HOUR = 60 * 60 * SECOND;

let app: Opened;
/** The API requests since the reader last left the app or opened a page. */
let requests: string[] = [];
/**
 * What the services put before all titles and names in the response to one request, whose quotes also
 * change by the number of the day. Others, such as the podcast's in the small player, would be in sight
 * before the list that a test looks at.
 */
let edition = { match: "", name: "" };
let now = Date.now();

beforeAll(async () => {
  app = await openApp({ consent: true });
  await logIn(app.page, "noor");
  app.page.on("request", (request) => {
    requests.push(request.url());
  });
  await app.page.route("**/api/**", async (route) => {
    const { match, name } = edition;
    if (!match || !route.request().url().includes(match)) return route.continue();
    const response = await route.fetch();
    const body = (await response.text())
      .replace(/"(title|name)":"/g, `"$1":"${name}`)
      .replace(/("dayChangePercentage":)[-\d.]+/g, `$1${parseInt(name.slice(4), 10)}`);
    await route.fulfill({ response, body });
  });
});
afterAll(async () => {
  await app.page.unrouteAll({ behavior: "ignoreErrors" });
  await closeAll();
});

const sent = (match: string) => requests.filter((url) => url.includes(match));
const inSight = (text: string) => app.page.getByText(text).filter({ visible: true }).first();

/**
 * Leaves the app for this many milliseconds, and waits for a request that every return sends after
 * those of the open screens.
 */
async function leaveFor(time: number): Promise<void> {
  await show(app.page, "hidden");
  now += time;
  await app.page.clock.setSystemTime(now);
  requests = [];
  await show(app.page, "visible");
  await until(async () => sent("/configuration").length > 0);
}

/** Waits until the app has sent no further request for two seconds. */
async function settle(): Promise<void> {
  for (let count = -1; count !== requests.length; await app.page.waitForTimeout(2 * SECOND)) {
    count = requests.length;
  }
}

/** These lists stay as they are, without a message, when the service refuses a newer one. */
const SILENT = ["/News/MostRecent", "/News/MostRead"];

/** These are fetched at every return, as their forms would undo what another tab has changed. */
const ALWAYS = ["/Portfolio?urn=urn:portfolio:2"];

test.each([
  ["/News/MostRecent", "size=150"],
  // The titles in a held feed are renewed shortly before the feed itself.
  ["/News/Headlines", "/feed/homepage/urn", "Opinie"],
  ["/News/MostRead", "/feed/mostread"],
  ["/News/Culture", "section=cultuur"],
  ["/Profile/PersonalizedNews", "/personalized-selection"],
  ["/Profile/Wallet", "/portfolio?extended"],
  ["/Portfolio?urn=urn:portfolio:2", "portfolio/urn:portfolio:2?"],
  ["/Market/MarketOverview", "/feed/personalFeed"],
  ["/Market/MarketNews", "/feed/marketslive"],
  ["/issue/101", "/issue/detail/"],
  ["/Mirelo", "/mirelo/feed/homepage/"],
  ["/Mirelo/Food", "/mirelo/feed/article"],
  ["/Mirelo/Guide", "/mirelo/feed/page/"],
  ["/Podcasts/RecentEpisodes", "/clips"],
  ["/Podcasts/AllEpisodes", "vanta/playlists"],
  ["/blogOrArticle/10601", "/content/article/urn:article:10601"],
  ["/blogOrArticle/19002", "/content/blog/"],
])("%s shows today's content to a reader who comes back", async (address, match, text = "") => {
  edition = { match, name: "Dag 1: " };
  await app.page.goto(app.origin + address);
  await inSight(`Dag 1: ${text}`).waitFor();
  await leaveFor(30 * SECOND);
  if (!ALWAYS.includes(address)) expect(sent(match)).toEqual([]);

  edition = { match, name: "Dag 2: " };
  await leaveFor(10 * HOUR);
  await inSight(`Dag 2: ${text}`).waitFor();
  expect(sent(match)).toEqual([...new Set(sent(match))]);

  if (SILENT.includes(address)) return;
  await app.services.switch({ match, status: 500 });
  await leaveFor(HOUR);
  await inSight("Er liep iets mis.").waitFor();
  await app.services.restore();
});

test.each([
  ["/Profile/Bookmarks", "/current/bookmark"],
  ["/Profile/Watchlist", "/portfolio/watchlist"],
  ["/Keywords", "/current/keyword"],
  ["/PrintEditionNewspaper", "/national/contentpackage"],
])("%s is asked for once when the reader comes back", async (address, match) => {
  requests = [];
  await app.page.goto(app.origin + address);
  await until(async () => sent(match).length > 0);
  await settle();
  await leaveFor(30 * SECOND);
  expect(sent(match)).toEqual([]);
  await leaveFor(10 * HOUR);
  await until(async () => sent(match).length > 0);
  await settle();
  expect(sent(match)).toHaveLength(1);
});

test("a return sends each request once, with screens open below", async () => {
  const { page, origin } = app;
  await page.goto(`${origin}/News/Headlines`);
  for (const tab of ["podcast", "profile", "news"]) await page.getByTestId(`tabbar_${tab}`).click();
  const stories = page.getByTestId(/^article_cell_title/).filter({ visible: true });
  await stories.first().click();
  await page.getByTestId("article_text").first().waitFor();
  await settle();

  await leaveFor(10 * HOUR);
  await until(async () => sent("/content/article/").length > 0);
  await settle();
  const asked = sent("/api/");
  expect(asked).toEqual([...new Set(asked)]);
});

test("a return to an article whose quotes have moved counts no page view", async () => {
  const { page, origin, services } = app;
  const views = async () =>
    (await services.events("screenView")).filter(({ name }) => name?.startsWith("News -> Article"));
  const before = await views();
  await page.goto(`${origin}/News/Headlines`);
  const stories = page.getByTestId(/^article_cell_title/).filter({ visible: true });
  await stories.first().click();
  await page.getByTestId("article_text").first().waitFor();
  await until(async () => (await views()).length > before.length);
  await settle();
  const seen = await views();

  edition = { match: "/content/article/", name: "Dag 2: " };
  await leaveFor(10 * HOUR);
  await inSight("+2.00%").waitFor();
  await settle();
  expect(await views()).toEqual(seen);
});

test("a portfolio whose next page was refused before a return starts from its first page", async () => {
  const { page, origin, services } = app;
  const nextPage = /portfolio:2.*page=1/;
  await services.switch({ match: "page=1", status: 500 });
  const refused = page.waitForResponse(nextPage);
  await page.goto(`${origin}/Portfolio?urn=urn:portfolio:2`);
  await refused;
  await show(page, "hidden");
  await services.restore();
  const answer = page.waitForResponse((each) => each.ok() && nextPage.test(each.url()));
  await leaveFor(10 * HOUR);
  await answer;
  expect(sent("urn:portfolio:2?").filter((url) => url.endsWith("page=0"))).toHaveLength(1);
});

test("what stands below an article is fetched again with it", async () => {
  const { page, origin } = app;
  const lists = ["/content/feed/article", "/fundinformation/"];
  const areSent = async () => lists.every((match) => sent(match).length > 0);
  requests = [];
  await page.goto(`${origin}/blogOrArticle/10601`);
  await page.getByTestId("article_text").first().waitFor();
  await page.getByTestId("article_list").evaluate((list) => list.scrollBy(0, list.scrollHeight));
  await until(areSent);
  await page
    .getByTestId(/^related_article/)
    .first()
    .waitFor();
  await leaveFor(10 * HOUR);
  await until(areSent);
});

test("an open article stays when it can't be fetched again, and when it has been withdrawn", async () => {
  const { page, origin, services } = app;
  await page.goto(`${origin}/News/Headlines`);
  // The article opens before its first response arrives, as on a slow network.
  const article = "/content/article/urn";
  await services.switch({ match: article, delay: 3000 });
  const stories = page.getByTestId(/^article_cell_title/).filter({ visible: true });
  await stories.first().click();
  const text = page.getByTestId("article_text").filter({ visible: true }).first();
  await text.waitFor();

  await services.switch({ match: article, status: 500 });
  await leaveFor(10 * HOUR);
  await inSight("Er liep iets mis.").waitFor();
  expect(await text.count()).toBe(1);

  await services.switch({ match: article, status: 404 });
  await leaveFor(HOUR);
  await page.getByText("Er liep iets mis.").waitFor({ state: "hidden" });
  expect(await text.count()).toBe(1);
  await services.restore();
});
