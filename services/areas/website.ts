import type { FastifyInstance, FastifyReply, FastifyRequest } from "fastify";
import { brands } from "../brands.ts";
import type { ServiceContext } from "../context.ts";
import { escapeHtml } from "../escapeHtml.ts";
import { advertisers } from "../samples/adverts.ts";
import { paywallMessage } from "../samples/paywallMessages.ts";
import { storyOf } from "../samples/stories.ts";
import { websitePage } from "../samples/websitePages.ts";
import { article, blog, selectStories } from "../samples/wire.ts";
import type { World } from "../samples/world.ts";
import { worldOf } from "../worldOf.ts";
import { websiteLayout } from "./websiteLayout.ts";
import {
  addressOf,
  calculatorPage,
  dossierPage,
  type Page,
  podcastPage,
  storyList,
  videoPage,
} from "./websiteSections.ts";

/** Serves the brand's website: its articles and the pages that the app opens. */
export async function website(app: FastifyInstance, context: ServiceContext) {
  const { brand, isSubscribed, visitorOf } = context;

  const answer = async (request: FastifyRequest, reply: FastifyReply) => {
    const path = decodeURIComponent(request.url.split("?")[0]).replace(/^\/website\/?|\/$/g, "");
    const world = worldOf(context, request);
    const reader = visitorOf(request);
    const page =
      fixedPage(world, path) ??
      partnerPage(world, path) ??
      videoPage(world, path) ??
      podcastPage(world, path) ??
      calculatorPage(world, path) ??
      articlePage(world, path, isSubscribed(reader)) ??
      listPage(world, path) ??
      dossierPage(world, path);
    const { title, body } = page ?? notFound(brand);
    const name = reader && `${reader.firstName} ${reader.lastName}`;
    return reply
      .code(page ? 200 : 404)
      .type("text/html; charset=utf-8")
      .send(websiteLayout({ brand, title, body, name }));
  };
  app.get("/website", answer);
  app.get("/website/img/puzzle_grid.png", async (_request, reply) =>
    reply.type("image/svg+xml").send(puzzleGrid()),
  );
  app.get("/website/*", answer);
}

function fixedPage({ brand, origin }: World, path: string): Page | undefined {
  const page = websitePage(brand, path);
  if (!page) return undefined;
  const [title, text, picture] = page;
  const drawing = picture ? `<img src="${origin}/images/${picture}?v=1&width=1024" alt="">` : "";
  return { title, body: `<h1>${title}</h1><p class="intro">${text}</p>${drawing}` };
}

/** Returns the HTML of the sample advertiser's page that opens when an ad is pressed. */
function partnerPage({ brand, origin }: World, path: string): Page | undefined {
  const advertiser = advertisers.find(({ id }) => path === `partner/${id}`);
  if (!advertiser) return undefined;
  const { id, name, words } = advertiser;
  const { claim, page } = words[brand];
  return {
    title: name,
    body: `<p class="quiet">${name}</p><h1>${claim.join(" ")}</h1><p class="intro">${page}</p><img src="${origin}/gampad/pictures/${id}/640x360" alt="">`,
  };
}

/** Returns the page of an article or live blog, found by the id at the end of the path. */
function articlePage(world: World, path: string, isSubscribed: boolean): Page | undefined {
  const [, id] = /(\d+)(?:\.html)?$/.exec(path) ?? [];
  if (!id) return undefined;
  const found = article(world, `urn:article:${id}`) ?? blog(world, `urn:blog:${id}`);
  if (!found) return undefined;
  const { title, intro } = found.content.main;
  const isLocked = storyOf(world.brand, Number(id))?.locked && !isSubscribed;
  const text = isLocked ? paywall(world) : textOf(found);
  return {
    title,
    body: `<h1>${escapeHtml(title)}</h1><p class="intro">${escapeHtml(intro)}</p>${text}`,
  };
}

function paywall({ brand, origin }: World): string {
  const { title, ctaText } = paywallMessage(brand, "");
  return `<h2>${title}</h2><a class="action" href="${origin}/website/subscribe">${ctaText}</a>`;
}

type Whole = NonNullable<ReturnType<typeof article> | ReturnType<typeof blog>>;
type Embedded = Record<string, Record<string, unknown>[] | undefined>;

function textOf(whole: Whole): string {
  const embedded: Embedded = { ...whole.embedded };
  const draw = (paragraphs: Paragraph[]) =>
    paragraphs.map((paragraph) => drawParagraph(paragraph, embedded)).join("");
  const cover = whole.mainAsset ? drawImage(whole.mainAsset.coverUrn, embedded) : "";
  if (!("posts" in whole)) return cover + draw(whole.content.paragraphs);
  const posts = whole.posts.map(
    (post) => `<h2>${escapeHtml(post.title)}</h2>${draw(post.paragraphs)}`,
  );
  return cover + posts.join("");
}

interface Paragraph {
  urn: string;
  type: string;
  content?: string;
}

function drawParagraph({ urn, type, content = "" }: Paragraph, embedded: Embedded): string {
  if (type === "heading") return `<h2>${content}</h2>`;
  if (type === "image") return drawImage(urn, embedded);
  if (type === "citation") {
    const quote = embedded.citations?.find((each) => each.urn === urn);
    return `<blockquote>${quote?.content}<p class="quiet">${quote?.author ?? ""}</p></blockquote>`;
  }
  return content.replace(/\[\[[^\]]*\]\]/g, "");
}

function drawImage(urn: string | undefined, { images }: Embedded): string {
  const image = images?.find((each) => each.urn === urn);
  const url = addressOf(image);
  if (!url) return "";
  const caption = escapeHtml(String(image?.caption ?? ""));
  return `<figure><img src="${url}&ratio=3/2&width=1024" alt="">${caption && `<figcaption>${caption}</figcaption>`}</figure>`;
}

/** Returns the website's front page or the page of a section. */
function listPage(world: World, path: string): Page | undefined {
  const [section, node] = path.split("/");
  const stories = selectStories(world, { section: section || undefined, node, size: 30 });
  if (!stories.length) return undefined;
  return { title: brands[world.brand].name, body: storyList(world, stories) };
}

function notFound(brand: World["brand"]): Page {
  const title = brand === "vanta" ? "Deze pagina bestaat niet" : "Cette page n’existe pas";
  return { title, body: `<h1>${title}</h1>` };
}

/** Returns an empty crossword grid as SVG. */
function puzzleGrid(): string {
  const size = 13;
  const cells = Array.from({ length: size * size }, (_, index) => {
    const [x, y] = [index % size, Math.floor(index / size)];
    // This formula scatters the black squares over the sample crossword.
    const isBlack = (x * y + 3 * (x + y)) % 7 === 0 && ((size - 1 - x) * (size - 1 - y)) % 3 === 0;
    return `<rect x="${x}" y="${y}" width="1" height="1" fill="${isBlack ? "#1c2b3a" : "#fff"}"/>`;
  });
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${size} ${size}" stroke="#1c2b3a" stroke-width=".04">${cells.join("")}</svg>`;
}
