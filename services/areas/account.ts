import type { FastifyInstance } from "fastify";
import type { ServiceContext } from "../context.ts";
import { HttpError, isRecord, readCount } from "../input.ts";
import type { Reader } from "../readers.ts";

interface Bookmark {
  urn: string;
  type: string;
  bookmarkedOn: string;
}

const URN = /^urn:(article|blog):\d+$/;

/**
 * The texts of the home page's link to the latest news. Unlike most texts, they are not built into
 * the app, which fetches them from the server.
 */
const LABELS = {
  vanta: { news: { newsSegmentHeader: { title: "Het nieuws", cta: "Alles van vandaag" } } },
  lumeo: { news: { newsSegmentHeader: { title: "L’actualité", cta: "Tout le fil info" } } },
};

const bookmarksOf = (reader: Reader) => reader.keep<Bookmark[]>("bookmarks", () => []);
export const keywordsOf = (reader: Reader) => reader.keep<Set<string>>("keywords", () => new Set());
const articlesReadBy = (reader: Reader) =>
  reader.keep<Set<number>>("articlesRead", () => new Set());

/** Registers the endpoints for the app's configuration and the reader's own data. */
export async function account(app: FastifyInstance, context: ServiceContext) {
  const { brand, control, originOf, readerOf, visitorOf } = context;

  // Fastify also answers the HEAD request with which the app checks its connection.
  app.get("/api/app/vanta-lumeo/health", async () => ({ status: "UP" }));

  app.get("/api/app/vanta-lumeo/configuration", async (request) => ({
    apiVersion: control.option("apiVersion", 12),
    labelsLastUpdated: control.option("labelsLastUpdated", "2026-12-01T08:00:00Z"),
    aboUrlVanta: `${originOf(request)}/website/subscribe`,
    aboUrlLumeo: `${originOf(request)}/website/subscribe`,
    articleEnabled: true,
    carouselNodes: [],
    "admantx-brandsafety-rules": ["bs_accidents", "bs_violence"],
  }));

  // Most texts are built into the app. A test can override them with the "labels" option.
  app.get("/api/app/vanta-lumeo/labels", async () => ({
    labels: JSON.parse(control.option("labels", JSON.stringify(LABELS[brand]))),
  }));

  app.get("/api/user/current", async (request) => {
    const { email, urn, firstName, lastName, campaignId } = readerOf(request);
    return {
      email,
      urn,
      firstName,
      lastName,
      campaignId,
      profilingAllowed: true,
      preflight: false,
    };
  });

  app.get("/api/user/current/subscription", async (request) => {
    const reader = readerOf(request);
    return {
      subscriptions: context.isSubscribed(reader) ? subscriptions(brand, reader.id) : [],
      temporarySubscriptions: [],
    };
  });

  app.get<{ Params: { userId: string } }>(
    "/api/recommendations/profiles/:userId/articlesread",
    async (request) => {
      const reader = readerOf(request);
      if (request.params.userId !== String(reader.id))
        throw new HttpError(403, "This is another reader's profile");
      return { articlesRead: [...articlesReadBy(reader)] };
    },
  );
  app.addHook("onResponse", async (request, reply) => {
    const [, id] = /^\/api\/paywall\/fullbump\/urn:article:(\d+)/.exec(request.url) ?? [];
    const reader = id && reply.statusCode === 200 ? visitorOf(request) : undefined;
    if (reader) articlesReadBy(reader).add(Number(id));
  });

  app.get<{ Querystring: { page?: string; size?: string } }>(
    "/api/user/current/bookmark",
    async (request) => {
      const page = readCount(request.query.page, "page", 0);
      const size = readCount(request.query.size, "size", 20);
      return {
        bookmarks: bookmarksOf(readerOf(request)).slice(page * size, (page + 1) * size),
      };
    },
  );
  app.post("/api/user/current/bookmark", async (request, reply) => {
    const bookmarks = bookmarksOf(readerOf(request));
    const urn = readUrn(request.body);
    removeBookmark(bookmarks, urn);
    bookmarks.unshift({ urn, type: "article", bookmarkedOn: new Date().toISOString() });
    return reply.code(201).send({ urn });
  });
  app.delete("/api/user/current/bookmark", async (request, reply) => {
    removeBookmark(bookmarksOf(readerOf(request)), readUrn(request.body));
    return reply.code(204).send();
  });

  app.get("/api/user/current/keyword", async (request) => ({
    keywords: [...keywordsOf(readerOf(request))].map((word) => ({ word })),
  }));
  app.put("/api/user/current/keyword", async (request, reply) => {
    const keywords = keywordsOf(readerOf(request));
    for (const word of readKeywords(request.body)) keywords.add(word);
    return reply.code(204).send();
  });
  app.delete("/api/user/current/keyword", async (request, reply) => {
    const keywords = keywordsOf(readerOf(request));
    for (const word of readKeywords(request.body)) keywords.delete(word);
    return reply.code(204).send();
  });

  app.get<{ Querystring: { uuid?: string } }>("/campaigns/Prod/campaignbyuuid", async (request) => {
    if (!request.query.uuid) throw new HttpError(400, '"uuid" is missing');
    if (request.headers["x-fe-client-id"] !== "campaign-client")
      throw new HttpError(403, 'The header "X-Fe-Client-Id" is missing or unknown');
    return { campaignList: ["welcome", "winter-2026"] };
  });
}

function subscriptions(brand: ServiceContext["brand"], readerId: number) {
  const products =
    brand === "vanta"
      ? ["urn:product:vanta", "urn:product:oq"]
      : ["urn:product:lw", "urn:product:oz"];
  return products.map((productUrn, index) => ({
    subscriptionUrn: `urn:subscription:${readerId}${index}`,
    productUrn,
    typeUrn: "urn:subscriptiontype:premium",
    typeName: "Premium",
  }));
}

function removeBookmark(bookmarks: Bookmark[], urn: string) {
  const index = bookmarks.findIndex((bookmark) => bookmark.urn === urn);
  if (index >= 0) bookmarks.splice(index, 1);
}

function readUrn(body: unknown): string {
  const urn = isRecord(body) ? body.urn : undefined;
  if (typeof urn !== "string" || !URN.test(urn))
    throw new HttpError(400, '"urn" must name an article or a blog');
  return urn;
}

function readKeywords(body: unknown): string[] {
  const keywords = isRecord(body) ? body.keywords : undefined;
  if (!Array.isArray(keywords)) throw new HttpError(400, '"keywords" must be a list');
  return keywords.map((entry: unknown) => {
    const word = isRecord(entry) && typeof entry.word === "string" ? entry.word.trim() : "";
    if (!word) throw new HttpError(400, 'Every keyword needs a "word"');
    return word;
  });
}
