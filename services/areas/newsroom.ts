import type { FastifyInstance, FastifyRequest } from "fastify";
import type { ServiceContext } from "../context.ts";
import { HttpError, isRecord, readCount } from "../input.ts";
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
import { worldOf } from "../worldOf.ts";
import { keywordsOf } from "./account.ts";
import { followedIssues } from "./marketsWatchlist.ts";
import { newsroomMedia } from "./newsroomMedia.ts";

const LARGEST_SIZE = 150;

type Query<T> = { Querystring: { [Key in keyof T]: string | undefined } };
type ByUrn = { Params: { urn: string } };

/** Registers the endpoints for articles, live blogs, videos, podcasts and their feeds. */
export async function newsroom(app: FastifyInstance, context: ServiceContext) {
  const { brand, isSubscribed, readerOf, visitorOf } = context;

  newsroomMedia(app, context);

  app.get<ByUrn>("/api/app/vanta-lumeo/feed/homepage/:urn", async (request) => {
    const { urn } = request.params;
    if (urn === `urn:homepage:${brand}_mobile`) return homeFeed(worldOf(context, request));
    return oddAnswer(worldOf(context, request), urn) ?? missing(urn);
  });

  app.get<Query<FeedQuery & { urn: string }>>("/api/content/feed/article", async (request) => {
    const { size, urn, ...query } = request.query;
    if (query.updatedAfter && Number.isNaN(Date.parse(query.updatedAfter)))
      throw new HttpError(400, '"updatedAfter" is no date');
    const world = worldOf(context, request);
    const stories = selectStories(world, { ...query, size: readSize(size) });
    // A request for an article's related articles gets only their URNs.
    if (urn) return { feed: stories.map(({ id }) => ({ urn: `urn:article:${id}` })) };
    return articleFeed(world, stories);
  });
  app.get("/api/content/feed/mostread", async (request) => mostRead(worldOf(context, request)));
  app.get("/api/content/feed/personalized", async (request) =>
    recommended(worldOf(context, request)),
  );
  app.get("/api/content/feed/personalized-selection", async (request) => {
    const reader = readerOf(request);
    return personalised(worldOf(context, request), [...keywordsOf(reader)], followedIssues(reader));
  });

  app.get<ByUrn>("/api/content/article/:urn", async (request) => {
    const { urn } = request.params;
    const world = worldOf(context, request);
    return article(world, urn) ?? oddAnswer(world, urn) ?? missing(urn);
  });
  const answerBlog = async (request: FastifyRequest<ByUrn>) =>
    blog(worldOf(context, request), request.params.urn) ?? missing(request.params.urn);
  app.get<ByUrn>("/api/content/blog/:urn", answerBlog);
  app.get<ByUrn>("/api/content/blogpost/:urn", answerBlog);

  app.put<ByUrn>("/api/paywall/fullbump/:urn", async (request) => {
    const { urn } = request.params;
    const world = worldOf(context, request);
    if (!(article(world, urn) ?? blog(world, urn) ?? oddAnswer(world, urn))) missing(urn);
    const id = Number(urn.split(":")[2]);
    const isLocked = urn.startsWith("urn:article:") && storyOf(brand, id)?.locked;
    const hasAccess = !isLocked || isGift(request.body) || isSubscribed(visitorOf(request));
    return { hasAccess };
  });

  app.get<ByUrn>("/api/content/video/:urn", async (request) => {
    const { urn } = request.params;
    return (
      videoOf(worldOf(context, request), Number(urn.replace("urn:video:", ""))) ?? missing(urn)
    );
  });

  app.get<{ Params: { group: string } }>(
    "/api/content/audio/:group/playlists",
    async (request) => ({
      playlists: playlists(worldOf(context, request), request.params.group !== context.agencyGroup),
    }),
  );
  app.get<Query<{ size: number }>>("/api/content/audio/:group/clips", async (request) => ({
    clips: clips(worldOf(context, request)).slice(0, readSize(request.query.size)),
  }));
  app.get(
    "/api/content/audio/:group/MORNING/clip",
    async (request) => clips(worldOf(context, request))[0],
  );
  app.get<{ Params: { id: string } } & Query<{ size: number }>>(
    "/api/content/audio/playlist/:id/clips",
    async (request) => ({
      clips: clips(worldOf(context, request), request.params.id).slice(
        0,
        readSize(request.query.size),
      ),
    }),
  );

  app.get("/api/app/mirelo/feed/homepage/:urn", async (request) =>
    magazineFeed(worldOf(context, request)),
  );
  app.get("/api/app/mirelo/feed/page/:urn", async (request) =>
    guideFeed(worldOf(context, request)),
  );
  app.get<Query<FeedQuery>>("/api/app/mirelo/feed/article", async (request) =>
    topicFeed(worldOf(context, request), request.query.taxonomyUrns ?? ""),
  );

  app.get<Query<{ q: string; page: number; pageSize: number; agency: string }>>(
    "/search/:agency/services/search/article",
    async (request) => {
      const { q = "", page, pageSize, agency } = request.query;
      return searchArticles(worldOf(context, request), {
        text: q,
        magazine: agency?.startsWith("mirelo") ?? false,
        page: readCount(page, "page", 0),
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

const readSize = (size: string | undefined) => Math.min(readCount(size, "size", 20), LARGEST_SIZE);

/** A gift link from a subscriber carries an access token that unlocks that one article. */
const isGift = (body: unknown) => isRecord(body) && Boolean(body.accessToken);
