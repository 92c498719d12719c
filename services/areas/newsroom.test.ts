import type { FastifyInstance } from "fastify";
import type { Brand } from "../context.ts";
import { storiesOf } from "../samples/stories.ts";
import { createServices } from "../server.ts";
import { issueToken } from "../tokens.ts";

const client = issueToken({ kind: "client" }, 60);
const subscriber = issueToken({ kind: "reader", readerId: 1001 }, 60);
const visitor = issueToken({ kind: "reader", readerId: 1002 }, 60);

const services = new Map<Brand, FastifyInstance>();
const originOf = (brand: Brand) => services.get(brand)!.listeningOrigin;
beforeAll(async () => {
  for (const brand of ["vanta", "lumeo"] as const)
    services.set(brand, await createServices({ brand, port: 0 }));
});
afterEach(() => fetch(`${originOf("vanta")}/control/reset`, { method: "POST" }));
afterAll(() => Promise.all([...services.values()].map((app) => app.close())));

async function ask(
  path: string,
  { brand = "vanta", token = client, put }: { brand?: Brand; token?: string; put?: object } = {},
) {
  const answer = await fetch(originOf(brand) + path, {
    method: put ? "PUT" : "GET",
    headers: {
      authorization: `Bearer ${token}`,
      ...(put && { "content-type": "application/json" }),
    },
    body: put && JSON.stringify(put),
  });
  const text = await answer.text();
  return { status: answer.status, body: text ? JSON.parse(text) : undefined };
}

type Teaser = { urn: string; mainAsset?: { type: string } };

const publish = (count: number) => ask("/control/options", { put: { published: count } });
const urnsOf = ({ body }: { body: { feed: { urn: string }[] } }) => body.feed.map(({ urn }) => urn);

test.each(["vanta", "lumeo"] as const)(
  "every link of %s's home page leads somewhere",
  async (brand) => {
    const path = `/api/app/vanta-lumeo/feed/homepage/urn:homepage:${brand}_mobile`;
    const { body } = await ask(path, { brand });
    const links = JSON.stringify(body).match(/http:[^"\\]+\/website\/[^"\\]+/g);
    const pages = await Promise.all([...new Set(links)].map((link) => fetch(link)));
    expect(pages.length).toBeGreaterThan(8);
    expect(pages.filter(({ ok }) => !ok).map(({ url }) => url)).toEqual([]);
  },
);

test("a teaser has the same main asset as its article", async () => {
  const { body } = await ask("/api/content/feed/article?size=150");
  const teasers = body.feed.filter(({ mainAsset }: Teaser) => mainAsset?.type !== "image");
  expect(teasers.length).toBeGreaterThan(1);
  for (const { urn, mainAsset } of teasers as Teaser[])
    expect((await ask(`/api/content/article/${urn}`)).body.mainAsset).toEqual(mainAsset);
});

test.each([
  ["vanta", "mirelo_vanta"],
  ["lumeo", "mirelo_lumeo"],
] as const)("the pages of %s show what the paper holds", async (brand, magazine) => {
  const home = await ask(`/api/app/vanta-lumeo/feed/homepage/urn:homepage:${brand}_mobile`, {
    brand,
  });
  const kinds = new Set(home.body.feed.flatMap(Object.keys));
  expect([...kinds].sort().join(" ")).toBe(
    "advertisement article articleBlock breaking cartoons extraParameters feed html nodes " +
      "podcast position urn videoPlaylist",
  );
  const pages = [
    `homepage/urn:homepage:${magazine}`,
    `page/urn:page:mirelo_${brand === "vanta" ? "nl" : "fr"}_guide`,
  ];
  for (const page of pages)
    expect((await ask(`/api/app/mirelo/feed/${page}`, { brand })).body.feed.length).toBeGreaterThan(
      3,
    );
});

test("the timeline holds 150 articles, newest change first, and only those after the date", async () => {
  const all = await ask("/api/content/feed/article?size=150");
  const times = all.body.feed.map((each: { changeTracking: { updatedOn: string } }) =>
    Date.parse(each.changeTracking.updatedOn),
  );
  expect(times).toHaveLength(150);
  expect(times).toEqual([...times].sort((first, second) => second - first));
  const since = new Date(Date.now() - 86_400_000).toISOString();
  const recent = await ask(`/api/content/feed/article?size=150&updatedAfter=${since}`);
  expect(urnsOf(recent)).toEqual(
    urnsOf(all).filter((_, index) => times[index] >= Date.parse(since)),
  );
});

test("related articles share the article's section and node, or its topic", async () => {
  const related = await ask(
    "/api/content/feed/article?&section=de-vanta-dorvel&node=tech&size=3&urn=urn:article:10801",
  );
  expect(related.body.feed).toHaveLength(3);
  expect(Object.keys(related.body.feed[0])).toEqual(["urn"]);
  const food = await ask("/api/app/mirelo/feed/article?taxonomyUrns=urn:taxonomy-topic:163");
  const [first, ad, ...others] = urnsOf(food);
  expect([first, ad, ...others.slice(0, 2)]).toEqual([
    "urn:article:11001",
    undefined,
    "urn:article:11002",
    "urn:article:11003",
  ]);
});

test("new articles and live posts appear when a test publishes them", async () => {
  const home = "/api/app/vanta-lumeo/feed/homepage/urn:homepage:vanta_mobile";
  const live = "/api/content/blog/urn:blog:marketslivevanta";
  const [before, blogBefore] = [await ask(home), await ask(live)];
  expect((await ask("/api/content/article/urn:article:12901")).status).toBe(404);
  await publish(1);
  expect(urnsOf(await ask(home)).filter((urn) => !urnsOf(before).includes(urn))).toEqual([
    "urn:article:12901",
  ]);
  expect((await ask("/api/content/article/urn:article:12901")).status).toBe(200);
  const [newest, second] = (await ask(live)).body.posts;
  expect(newest.urn).not.toBe(blogBefore.body.posts[0].urn);
  expect(second.urn).toBe(blogBefore.body.posts[0].urn);
});

const locked = `urn:article:${storiesOf("vanta", 0).find((story) => story.locked)!.id}`;
test.each([
  ["a free article", client, "urn:article:10101", {}, true],
  ["a locked one without login", client, locked, {}, false],
  ["a locked one without subscription", visitor, locked, {}, false],
  ["a locked one with subscription", subscriber, locked, {}, true],
  ["a locked one given away", client, locked, { accessToken: "gift" }, true],
  ["a live blog", client, "urn:blog:19001", {}, true],
])("access to %s", async (_name, token, urn, extra, hasAccess) => {
  const answer = await ask(`/api/paywall/fullbump/${urn}`, { token, put: { urn, ...extra } });
  expect(answer.body).toEqual({ hasAccess });
});

test("the personal feed gives the reason for each article", async () => {
  await ask("/api/user/current/keyword", {
    token: visitor,
    put: { keywords: [{ word: "bakker" }] },
  });
  const { body } = await ask("/api/content/feed/personalized-selection", { token: visitor });
  const reasons = Object.fromEntries(
    body.feed.map((each: { urn: string; source: unknown[]; basedUpon: string[] }) => [
      each.urn,
      [each.basedUpon, each.source],
    ]),
  );
  expect(reasons["urn:article:10501"]).toEqual([["keyword"], [{ keyword: "bakker" }]]);
  expect(reasons["urn:article:10101"]).toEqual([["recommended"], []]);
});

test("search ignores accents and capitals and counts all it finds", async () => {
  const search = "/search/vanta/services/search/article?lang=nl&pageSize=2&q=";
  const { body } = await ask(`${search}CAFES`);
  const { body: second } = await ask(`${search}silvenne&page=1`);
  expect(body.results[0].title).toBe("Inflatie zakt naar 1,9 procent");
  expect(second).toMatchObject({ currentPage: 1, total: expect.any(Number) });
  expect(second.total).toBeGreaterThan(3);
  expect(second.results[0].url).toMatch(new RegExp(`-${second.results[0].id}\\.html$`));
});

test.each([
  [undefined, 200, 9_792_044],
  ["bytes=10-109", 206, 100],
  ["bytes=-7", 206, 7],
  ["bytes=99999999-", 416, undefined],
])("an episode is served for the range %s", async (range, status, length) => {
  const answer = await fetch(`${originOf("vanta")}/media/audio/471.wav`, {
    headers: range ? { range } : {},
  });
  expect(answer.status).toBe(status);
  const { byteLength } = await answer.arrayBuffer();
  if (length) expect(byteLength).toBe(length);
});
