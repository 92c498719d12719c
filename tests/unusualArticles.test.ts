import type { Page } from "playwright-core";
import {
  type AppOptions,
  closeAll,
  openApp,
  openLink,
  ready,
  until,
  WINDOWS,
} from "./support/harness";

afterAll(closeAll);

/** The parts of an article or a blog that these tests change. */
type Item = {
  mainAsset?: object;
  extraParameters?: object;
  posts: object[];
  nodes: object[];
  taxonomy?: { urn: string }[];
  content: { paragraphs: object[] };
  embedded: { html: object[]; numberCitations: { urn: string; number: string }[] };
};

/**
 * Intercepts the response for an article or blog and modifies its JSON before the app receives it.
 */
const edit = (page: Page, urn: string, change: (item: Item) => void) =>
  page.route(new RegExp(`/content/(article|blog)/${urn}`), async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    change(json);
    await route.fulfill({ response, json });
  });

const openEdited = (id: number, change: (article: Item) => void, options?: AppOptions) =>
  openApp({
    ...options,
    consent: true,
    path: `/blogOrArticle/${id}`,
    before: ({ page }) => edit(page, `urn:article:${id}`, change),
  });

const text = (number: number) => ({
  urn: `urn:paragraph:${number}`,
  type: "text",
  content: `<p>Alinea ${number}.</p>`,
});

test("a link to a post far down a live blog lands on it", async () => {
  const { page, origin } = await openApp({ consent: true });
  await edit(page, "urn:blog:19002", (blog) => {
    const [post] = blog.posts;
    blog.posts = Array.from({ length: 40 }, (_, index) => ({
      ...post,
      urn: `urn:blogpost:${index + 1}`,
      title: `Bericht ${index + 1}`,
      paragraphs: [text(index)],
    }));
  });
  await ready(page).waitFor();
  await openLink(page, `${origin}/website/politiek/begroting-19002.html#!15`);
  const post = page.getByRole("heading", { name: "Bericht 15" });
  await until(async () => Math.abs(((await post.boundingBox())?.y ?? 0) - 104) < 4);
});

test("an article can be read again once its redirect is withdrawn, and its old picture is gone", async () => {
  let isCorrected = false;
  const { page } = await openApp({
    consent: true,
    path: "/blogOrArticle/10201",
    before: ({ page, origin }) =>
      edit(page, "urn:article:10201", (article) => {
        if (isCorrected) article.mainAsset = undefined;
        else article.extraParameters = { redirectUrl: `${origin}/website/help` };
      }),
  });
  await page.locator('iframe[src*="/website/help"]').waitFor();
  isCorrected = true;
  // The stored article is asked for again after three minutes.
  await page.clock.setSystemTime(Date.now() + 10 * 60 * 1000);
  await page.reload();
  await page.getByTestId("article_text").first().waitFor();
  expect(await page.getByTestId("article_image").count()).toBe(0);
});

test("an article without paragraphs or sections gets its related articles", async () => {
  const { page } = await openEdited(10201, (article) => {
    article.content.paragraphs = [];
    article.nodes = [];
    article.taxonomy = [{ urn: "urn:taxonomy-topic:163" }];
  });
  await page
    .getByTestId(/^related_article_.*view/)
    .first()
    .waitFor({ state: "attached" });
});

test("sponsored articles are requested only when the reader reaches the end", async () => {
  const { page, services } = await openEdited(
    10201,
    (article) => {
      article.mainAsset = undefined;
      article.content.paragraphs = Array.from({ length: 150 }, (_, index) => text(index));
    },
    { context: { viewport: { width: 390, height: 1400 } } },
  );
  const requested = () => services.requests("/article/sponsored");
  await page.getByText("Alinea 149.").waitFor({ state: "attached" });
  expect(await requested()).toEqual([]);
  await until(async () => {
    await page.getByTestId("article_list").evaluate((list) => list.scrollBy(0, 2000));
    return (await requested()).length > 0;
  });
});

test.each([
  ["is sized in vh", '<div style="height:100vh">Kaart</div>', WINDOWS.phone.height + 16],
  ["is sized in percent", "<style>html,body{height:100%}body{padding:5px}</style>Kaart", 110],
  [
    "posts a large number",
    '<div style="height:200px">Kaart</div><script>setInterval(() => ReactNativeWebView.postMessage(Date.now()), 10)</script>',
    216,
  ],
])("an embedded page that %s keeps a sensible height", async (_, html, height) => {
  const { page } = await openEdited(10201, ({ content, embedded }) => {
    embedded.html = [{ urn: "urn:html:1", html }];
    content.paragraphs = [{ urn: "urn:html:1", type: "html" }];
  });
  const frame = page.getByTestId("article_text").locator("iframe");
  await until(async () => (await frame.boundingBox())?.height === height);
  for (let count = 0; count < 20; count++)
    await page.evaluate(() => new Promise(requestAnimationFrame));
  expect((await frame.boundingBox())?.height).toBe(height);
});

test.each([1, 2])(
  "the magazine's key figure stays on one line at text size %d",
  async (fontScale) => {
    const { page } = await openEdited(
      11015,
      ({ content, embedded }) => {
        const [citation] = embedded.numberCitations;
        citation.number = "1.250.000";
        content.paragraphs = [{ urn: citation.urn, type: "numbercitation" }];
      },
      { fontScale },
    );
    const lines = await page.getByText("1.250.000").evaluate((figure) => {
      const range = document.createRange();
      range.selectNodeContents(figure);
      return range.getClientRects().length;
    });
    expect(lines).toBe(1);
  },
);
