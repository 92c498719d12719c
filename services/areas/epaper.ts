/*
 * Serves the print edition in steps: a token leads to a list of packages, a package to its
 * publications, and a publication to a cover image and an HTML document. The routes share small
 * helpers that compute the available editions for each request, so nothing is stored between
 * calls. Package ids and publication ids are tied together by arithmetic, which the cover and
 * document routes undo to find the edition again. Only the document route asks for a subscription.
 */
import type { FastifyInstance, FastifyRequest } from "fastify";
import { brands } from "../brands.ts";
import type { ServiceContext } from "../context.ts";
import { escapeHtml } from "../escapeHtml.ts";
import { HttpError } from "../input.ts";
import { drawCover } from "../pictures/cover.ts";
import { picture } from "../pictures/picture.ts";
import { ARCHIVE, type Edition, editionsAt, storiesIn } from "../samples/editions.ts";
import { themeOf } from "../samples/images.ts";
import { readMarkup } from "../samples/markup.ts";
import { worldOf } from "../worldOf.ts";
import { websiteLayout } from "./websiteLayout.ts";

/**
 * The name by which the print edition's vendor identifies the national edition. Tests override it
 * with the "editionToken" option.
 */
const TOKEN = "national";
/**
 * A day's print edition is a package of publications: the newspaper and sometimes the magazine. A
 * publication's id is the package's id followed by one of these digits.
 */
const MAIN = 1;
const MAGAZINE = 2;

type Params<Names extends string> = { Params: Record<Names, string> };

/** Registers the endpoints that list the print editions and serve their covers and contents. */
export async function epaper(app: FastifyInstance, context: ServiceContext) {
  const { brand, control, originOf, readerOf } = context;
  const { name, language, color } = brands[brand];
  // A function rather than a constant, so that a change of the option takes effect on the next
  // request.
  const currentToken = () => control.option("editionToken", TOKEN);
  // The list is computed anew on each call and follows the clock and the "archiveDays" option. An
  // id listed earlier can therefore end in findEdition's 404 later.
  const editions = () => editionsAt(Date.now(), control.option("archiveDays", ARCHIVE));
  // An id that is no number arrives as NaN, which equals nothing, so it ends in the same 404 as an
  // unknown one.
  const findEdition = (id: number) => {
    const edition = editions().find((each) => each.id === id);
    if (!edition) throw new HttpError(404, "No such edition");
    return edition;
  };
  const checkToken = (token: string) => {
    if (token !== currentToken()) throw new HttpError(404, "No such edition");
  };
  const customer = `/epaper/api/sdk/customer/${brand}-paper`;

  app.get(`${customer}/regionaleditiontoken`, async () => ({
    success: true,
    tokens: [{ token: currentToken() }],
  }));

  // Handles both routes below. Without a date in the path, `date` is undefined and the filter
  // keeps all editions; a date with no edition gives an empty list, not an error.
  const packages = async (request: FastifyRequest<Params<"token" | "date">>) => {
    const { token, date } = request.params;
    checkToken(token);
    const listed = editions().filter((edition) => !date || edition.date === date);
    return {
      contentPackages: listed.map((edition) => ({
        id: edition.id,
        publicationDate: edition.date,
        expirationDate: "2099-12-31",
        thumbnailUrl: coverOf(request, edition, MAIN),
        format: "replica",
      })),
    };
  };
  app.get(`${customer}/edition/:token/contentpackage`, packages);
  app.get(`${customer}/edition/:token/contentpackage/:date`, packages);

  app.get<Params<"id">>(`${customer}/contentpackage/:id/publication`, async (request) => {
    const edition = findEdition(Number(request.params.id));
    // The newspaper comes first, and the magazine is listed only for editions that have one.
    const parts = edition.hasMagazine ? [MAIN, MAGAZINE] : [MAIN];
    return {
      success: true,
      publications: parts.map((part) => publication(request, edition, part)),
    };
  });
  const supplements = `${customer}/edition/:token/kiosquepublications`;
  app.get<Params<"token">>(supplements, async (request) => {
    checkToken(request.params.token);
    const withMagazine = editions().filter(({ hasMagazine }) => hasMagazine);
    return {
      success: true,
      publications: withMagazine.map((edition) => publication(request, edition, MAGAZINE)),
    };
  });

  function publication(request: FastifyRequest, edition: Edition, part: number) {
    // Edition 57 has the newspaper 571 and the magazine 572. Readers of this id reverse it: 572 /
    // 10 rounded down is 57, and 572 % 10 is 2. A change here must be made in coverOf, coverFor
    // and the document route too.
    const id = edition.id * 10 + part;
    return {
      id,
      thumbnailUrl: coverOf(request, edition, part),
      url: `${originOf(request)}/epaper/publications/${id}`,
      type: part === MAIN ? "main" : "supplement",
      promospotDate: edition.date,
    };
  }
  // The cover route ignores "v". Raising it changes the address, so that clients fetch a cover
  // again although they may cache it for a week.
  const coverOf = (request: FastifyRequest, { id }: Edition, part: number) =>
    `${originOf(request)}/epaper/covers/${id * 10 + part}?v=1`;

  app.get<Params<"id">>("/epaper/covers/:id", async ({ params }, reply) =>
    reply
      .type("image/svg+xml")
      .header("cache-control", "public, max-age=604800")
      .send(coverFor(Number(params.id))),
  );

  // Takes a publication id, not an edition id. The cover route and the document route both use it,
  // so a document opens with the same cover as the one in the lists.
  function coverFor(id: number): string {
    const edition = findEdition(Math.floor(id / 10));
    const isMagazine = id % 10 === MAGAZINE;
    const stories = storiesIn(brand, edition, isMagazine);
    return drawCover({
      name: isMagazine ? "Mirelo" : name,
      date: dateOf(edition),
      color,
      stories: stories.map((story) => ({ ...story, theme: themeOf(story) })),
      isMagazine,
    });
  }

  // A newspaper or magazine is served as one file, so that the app can store it to read offline.
  app.get<Params<"id">>("/epaper/publications/:id", async (request, reply) => {
    // This check comes before the lookup, so a reader without a subscription gets a 403 even for
    // an edition that doesn't exist.
    if (!context.isSubscribed(readerOf(request)))
      throw new HttpError(403, "The print edition is for subscribers");
    const id = Number(request.params.id);
    const edition = findEdition(Math.floor(id / 10));
    const world = worldOf(context, request);
    const stories = storiesIn(brand, edition, id % 10 === MAGAZINE).map((story) => {
      const { paragraphs } = readMarkup(world, story.id, story.text);
      // Headings become <h2>, and text loses its double-bracketed markers: "Rates [[x]]rise"
      // becomes "Rates rise". Other paragraph types yield an empty string and so vanish from the
      // document.
      const text = paragraphs.map(({ type, content = "" }) => {
        if (type === "heading") return `<h2>${content}</h2>`;
        return type === "text" ? content.replace(/\[\[[^\]]*\]\]/g, "") : "";
      });
      const drawing = picture(themeOf(story), String(story.id), { width: 960 });
      return `<article><figure><img alt="" src="${inline(drawing)}"></figure><h1>${escapeHtml(story.title)}</h1><p class="intro">${escapeHtml(story.intro)}</p>${text.join("")}</article>`;
    });
    const cover = `<figure><img alt="" src="${inline(coverFor(id))}"></figure>`;
    return reply
      .type("text/html; charset=utf-8")
      .send(websiteLayout({ brand, title: dateOf(edition), body: cover + stories.join("<hr>") }));
  });

  // An ISO date without a time is parsed as midnight UTC. Formatting it in a time zone behind UTC
  // would show the previous day.
  const dateOf = ({ date }: Edition) =>
    new Date(date).toLocaleDateString(language, { dateStyle: "full", timeZone: "UTC" });
}

/**
 * Embeds a drawing in the page itself, so that a stored document shows its pictures without a
 * connection. Base64 also keeps the SVG's quotes from ending the src attribute.
 */
const inline = (svg: string) => `data:image/svg+xml;base64,${Buffer.from(svg).toString("base64")}`;
