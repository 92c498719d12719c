import type { FastifyInstance, FastifyRequest } from "fastify";
import type { ServiceContext } from "../context.ts";
import { HttpError } from "../httpError.ts";
import type { Reader } from "../readers.ts";
import { oddAnswer } from "../samples/oddCases.ts";
import { clips, playlists } from "../samples/podcasts.ts";
import {
  mostRead,
  personalised,
  recommended,
  searchArticles,
  topicFeed,
} from "../samples/readerFeeds.ts";
import { storyOf } from "../samples/stories.ts";
import { videoOf } from "../samples/videos.ts";
import {
  article,
  articleFeed,
  blog,
  type FeedQuery,
  guideFeed,
  homeFeed,
  magazineFeed,
  selectStories,
} from "../samples/wire.ts";
import type { World } from "../samples/world.ts";
import { followedIssues } from "./marketsWatchlist.ts";
import { newsroomMedia } from "./newsroomMedia.ts";

type Query<T> = { Querystring: { [Key in keyof T]: string | undefined } };
type ByUrn = { Params: { urn: string } };

/** Articles, live blogs, videos, podcasts and every feed of them. */
export async function newsroom(app: FastifyInstance, context: ServiceContext) {
  const { brand, control, originOf, readerOf, visitorOf } = context;

  newsroomMedia(app, context);

  const worldOf = (request: FastifyRequest): World => ({
    brand,
    origin: originOf(request),
    now: Date.now(),
    // A test lets new articles and live posts come out by raising this.
    published: control.option("published", 0),
  });

  app.get<ByUrn>("/api/app/vanta-lumeo/feed/homepage/:urn", async (request) => {
    const { urn } = request.params;
    if (urn === `urn:homepage:${brand}_mobile`) return homeFeed(worldOf(request));
    return oddAnswer(worldOf(request), urn) ?? missing(urn);
  });

  app.get<Query<FeedQuery & { urn: string }>>("/api/content/feed/article", async (request) => {
    const { size, urn, ...query } = request.query;
    const world = worldOf(request);
    const stories = selectStories(world, { ...query, size: readSize(size) });
    // Asked for by an article, the answer only names its relatives.
    if (urn) return { feed: stories.map(({ id }) => ({ urn: `urn:article:${id}` })) };
    return articleFeed(world, stories);
  });
  app.get("/api/content/feed/mostread", async (request) => mostRead(worldOf(request)));
  app.get("/api/content/feed/personalized", async (request) => recommended(worldOf(request)));
  app.get("/api/content/feed/personalized-selection", async (request) => {
    const reader = readerOf(request);
    const keywords = reader.keep<Set<string>>("keywords", () => new Set());
    return personalised(worldOf(request), [...keywords], followedIssues(reader));
  });

  app.get<ByUrn>("/api/content/article/:urn", async (request) => {
    const { urn } = request.params;
    const world = worldOf(request);
    return article(world, urn) ?? oddAnswer(world, urn) ?? missing(urn);
  });
  const answerBlog = async (request: FastifyRequest<ByUrn>) =>
    blog(worldOf(request), request.params.urn) ?? missing(request.params.urn);
  app.get<ByUrn>("/api/content/blog/:urn", answerBlog);
  app.get<ByUrn>("/api/content/blogpost/:urn", answerBlog);

  app.put<ByUrn>("/api/paywall/fullbump/:urn", async (request) => {
    const { urn } = request.params;
    const world = worldOf(request);
    if (!(article(world, urn) ?? blog(world, urn) ?? oddAnswer(world, urn))) missing(urn);
    const id = Number(urn.split(":")[2]);
    const isLocked = urn.startsWith("urn:article:") && storyOf(brand, id)?.locked;
    return { hasAccess: !isLocked || isGift(request.body) || isSubscribed(visitorOf(request)) };
  });
  const isSubscribed = (reader?: Reader) =>
    reader !== undefined && control.option("subscribed", reader.subscribed);

  app.get<ByUrn>("/api/content/video/:urn", async (request) => {
    const { urn } = request.params;
    return videoOf(worldOf(request), Number(urn.replace("urn:video:", ""))) ?? missing(urn);
  });

  app.get<{ Params: { group: string } }>(
    "/api/content/audio/:group/playlists",
    async (request) => ({
      playlists: playlists(worldOf(request), request.params.group !== context.agencyGroup),
    }),
  );
  app.get<Query<{ size: number }>>("/api/content/audio/:group/clips", async (request) => ({
    clips: clips(worldOf(request)).slice(0, readSize(request.query.size)),
  }));
  app.get("/api/content/audio/:group/MORNING/clip", async (request) => clips(worldOf(request))[0]);
  app.get<{ Params: { id: string } } & Query<{ size: number }>>(
    "/api/content/audio/playlist/:id/clips",
    async (request) => ({
      clips: clips(worldOf(request), request.params.id).slice(0, readSize(request.query.size)),
    }),
  );

  app.get("/api/app/mirelo/feed/homepage/:urn", async (request) => magazineFeed(worldOf(request)));
  app.get("/api/app/mirelo/feed/page/:urn", async (request) => guideFeed(worldOf(request)));
  app.get<Query<FeedQuery>>("/api/app/mirelo/feed/article", async (request) =>
    topicFeed(worldOf(request), request.query.taxonomyUrns ?? ""),
  );

  app.get<Query<{ q: string; page: number; pageSize: number; agency: string }>>(
    "/search/:agency/services/search/article",
    async (request) => {
      const { q = "", page = "0", pageSize, agency } = request.query;
      return searchArticles(worldOf(request), {
        text: q,
        magazine: agency?.startsWith("mirelo") ?? false,
        page: Number(page) || 0,
        size: readSize(pageSize),
      });
    },
  );
  app.get("/search/:agency/services/search/topterms", async () => ({
    results: searchTerms[brand].map((term) => ({ term })),
  }));
}

const searchTerms = {
  vanta: ["Silvenne", "begroting", "spaarrente", "zonnepanelen", "pensioen", "Stavoort"],
  lumeo: ["Silvenne", "budget", "livret d'épargne", "panneaux solaires", "pension", "Stavoort"],
};

const missing = (urn: string): never => {
  throw new HttpError(404, `Nothing is published as ${urn}`);
};

function readSize(size: string | undefined): number {
  const count = Number(size ?? 20);
  if (!Number.isInteger(count) || count < 1) throw new HttpError(400, '"size" is a whole number');
  return Math.min(count, 150);
}

/** A link that a subscriber gave away carries a token, which opens the one article. */
const isGift = (body: unknown) =>
  typeof body === "object" && body !== null && "accessToken" in body && Boolean(body.accessToken);
