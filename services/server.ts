import formbody from "@fastify/formbody";
import Fastify, { type FastifyInstance, type FastifyRequest } from "fastify";
import { account } from "./areas/account.ts";
import { ads } from "./areas/ads.ts";
import { application } from "./areas/application.ts";
import { charts } from "./areas/charts.ts";
import { epaper } from "./areas/epaper.ts";
import { identity } from "./areas/identity.ts";
import { images } from "./areas/images.ts";
import { markets } from "./areas/markets.ts";
import { messages } from "./areas/messages.ts";
import { newsroom } from "./areas/newsroom.ts";
import { vendors } from "./areas/vendors.ts";
import { website } from "./areas/website.ts";
import { accepts, gzip } from "./compression.ts";
import type { Area, Brand, ServiceContext } from "./context.ts";
import { Control, installControl } from "./control.ts";
import { HttpError } from "./input.ts";
import { createReaders } from "./readers.ts";
import { readToken, type Token } from "./tokens.ts";

const AREAS: Area[] = [
  identity,
  account,
  images,
  charts,
  vendors,
  ads,
  messages,
  website,
  epaper,
  newsroom,
  markets,
];

/** These are the only paths of the content API that need no token. */
const OPEN_PATHS = ["/api/oktaproxy/oauth/token", "/api/app/vanta-lumeo/health"];

interface ServicesOptions {
  brand: Brand;
  /**
   * The local services' port. Without a port, the caller must call Fastify's `listen` or `inject`.
   */
  port?: number;
  /** The address at which to listen. By default, only this computer can connect. */
  host?: string;
  /** The folder of the production build to serve. */
  dist?: string;
}

/**
 * Creates the local stand-in for the publisher's servers, with sample content and test controls.
 */
export async function createServices({ brand, port, host = "127.0.0.1", dist }: ServicesOptions) {
  const app = Fastify({
    forceCloseConnections: true,
    routerOptions: { maxParamLength: 2000 },
    rewriteUrl: (request) => foldSlashes(request.url ?? "/"),
  });
  const control = new Control();
  const readers = createReaders();
  let validFrom = 0;
  control.onReset(() => {
    for (const reader of readers) reader.forget();
    validFrom = 0;
  });

  const isRevoked = (token: Token) => token.issued < validFrom;
  const tokenOf = (request: FastifyRequest): Token | undefined => {
    const token = readToken(bearerOf(request));
    const opensApi = token?.kind === "client" || token?.kind === "reader";
    return opensApi && !isRevoked(token) ? token : undefined;
  };
  const visitorOf = (request: FastifyRequest) => {
    const token = tokenOf(request);
    return readers.find((reader) => token?.kind === "reader" && reader.id === token.readerId);
  };
  const context: ServiceContext = {
    brand,
    agencyGroup: `urn:agencygroup:${brand}`,
    originOf: (request) => `${request.protocol}://${request.host}`,
    visitorOf,
    readerOf(request) {
      const reader = visitorOf(request);
      if (!reader) throw new HttpError(401, "This needs the token of a logged-in reader");
      return reader;
    },
    isSubscribed: (reader) =>
      reader !== undefined && control.option("subscribed", reader.subscribed),
    isRevoked,
    readers,
    control,
  };

  await app.register(formbody);
  acceptLooseBodies(app);
  allowOtherOrigins(app);
  compressAnswers(app);
  installControl(app, control);
  app.post("/control/expire-tokens", async (_request, reply) => {
    validFrom = Date.now() + 1;
    return reply.code(204).send();
  });
  app.addHook("preHandler", async (request) => {
    const { url } = request;
    if (url.startsWith("/api/") && !OPEN_PATHS.includes(url.split("?")[0]) && !tokenOf(request))
      throw new HttpError(401, "The token is missing, wrong or expired");
  });
  for (const area of AREAS) await area(app, context);
  await application(app, context, dist);

  if (port !== undefined) await app.listen({ port, host });
  return app;
}

/** The app sends its token in a header to the API, and in a cookie to the website. */
function bearerOf({ headers, url }: FastifyRequest): string {
  if (!url.startsWith("/website/")) return headers.authorization?.replace(/^Bearer /i, "") ?? "";
  const [, cookie = ""] = /(?:^|; )Authorization=([^;]+)/.exec(headers.cookie ?? "") ?? [];
  try {
    return String(
      JSON.parse(Buffer.from(decodeURIComponent(cookie), "base64").toString()).access_token,
    );
  } catch {
    return "";
  }
}

/** Collapses "//" in a path to "/", because the app builds some URLs with a double slash. */
function foldSlashes(url: string): string {
  const [path, ...query] = url.split("?");
  return [path.replace(/\/{2,}/g, "/"), ...query].join("?");
}

/** Accepts an empty JSON body, which DELETE sends, and JSON in plain text, which beacons send. */
function acceptLooseBodies(app: FastifyInstance) {
  app.removeContentTypeParser(["application/json", "text/plain"]);
  app.addContentTypeParser(
    ["application/json", "text/plain"],
    { parseAs: "string" },
    async (_request: FastifyRequest, body: string) => {
      if (!body) return undefined;
      try {
        return JSON.parse(body) as unknown;
      } catch {
        throw new HttpError(400, "The body is no JSON");
      }
    },
  );
}

/** Compresses JSON, as the publisher's servers do. The home feed is far larger without it. */
function compressAnswers(app: FastifyInstance) {
  app.addHook("onSend", async (request, reply, payload) => {
    const isJson = /json/.test(String(reply.getHeader("content-type")));
    if (!isJson || typeof payload !== "string" || !accepts(request, "gzip")) return payload;
    reply.header("content-encoding", "gzip").header("vary", "accept-encoding");
    return gzip(payload);
  });
}

function allowOtherOrigins(app: FastifyInstance) {
  app.addHook("onRequest", async (request, reply) => {
    reply.header("access-control-allow-origin", "*");
    if (request.method !== "OPTIONS") return;
    return reply
      .headers({
        "access-control-allow-methods": "GET, HEAD, POST, PUT, PATCH, DELETE",
        "access-control-allow-headers":
          "Authorization, Content-Type, X-UDID, X-Fe-Client-Id, network_debug",
        "access-control-max-age": "600",
      })
      .code(204)
      .send();
  });
}
