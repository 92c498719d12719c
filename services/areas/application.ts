import { readFile } from "node:fs/promises";
import { extname, join, resolve, sep } from "node:path";
import { promisify } from "node:util";
import { brotliCompress, constants } from "node:zlib";
import type { FastifyInstance, FastifyReply, FastifyRequest } from "fastify";
import { settingsFor, settingsScript } from "../../config/settings.ts";
import { accepts, gzip } from "../compression.ts";
import type { ServiceContext } from "../context.ts";

const TYPES: Record<string, string> = {
  ".html": "text/html; charset=utf-8",
  ".js": "text/javascript; charset=utf-8",
  ".css": "text/css; charset=utf-8",
  ".json": "application/json; charset=utf-8",
  ".map": "application/json; charset=utf-8",
  ".svg": "image/svg+xml",
  ".txt": "text/plain; charset=utf-8",
  ".png": "image/png",
  ".jpg": "image/jpeg",
  ".webp": "image/webp",
  ".ico": "image/x-icon",
  ".ttf": "font/ttf",
  ".otf": "font/otf",
  ".woff": "font/woff",
  ".woff2": "font/woff2",
  ".wasm": "application/wasm",
};
const COMPRESSIBLE = /^text|json|svg|ttf|otf|wasm/;
/** A file whose name contains a content hash can be cached forever. */
const HASHED = /[.-][0-9a-f]{8,}\./;
const COMPRESSORS = {
  br: (data: Buffer) =>
    promisify(brotliCompress)(data, { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } }),
  gzip,
};

/**
 * The files that were sent, as they were sent. They outlast their service, because each browser test
 * starts services of its own.
 */
const files = new Map<string, Promise<Buffer>>();

/** Serves the app's settings script, and its production build when there is one. */
export async function application(
  app: FastifyInstance,
  { brand, originOf }: ServiceContext,
  dist?: string,
) {
  app.get("/settings.js", async (request, reply) => {
    const settings = settingsFor(brand, originOf(request));
    return reply
      .type("text/javascript; charset=utf-8")
      .header("cache-control", "no-cache")
      .send(settingsScript(settings));
  });

  // Browsers ask for this file on pages that name no icon, and show a 404 as an error on the console.
  app.get("/favicon.ico", async (_request, reply) => reply.code(204).send());

  if (!dist) return;
  const folder = resolve(dist);

  app.setNotFoundHandler(async (request, reply) => {
    if (request.method !== "GET" && request.method !== "HEAD") return missing(request, reply);
    const path = readPath(request.url);
    const file = path === undefined ? folder : resolve(folder, `.${path}`);
    if (file !== folder && !file.startsWith(folder + sep)) return missing(request, reply);
    if (extname(file) && (await send(file, request, reply))) return reply;
    // A page URL that matches no file gets index.html, and the app's router handles the path.
    const isPage = path === "/" || request.headers.accept?.includes("text/html");
    if (!isPage) return missing(request, reply);
    if (await send(join(folder, "index.html"), request, reply)) return reply;
    return missing(request, reply);
  });

  /**
   * Sends a file of the app's build as the HTTP response, and returns false if the file is missing.
   */
  async function send(
    file: string,
    request: FastifyRequest,
    reply: FastifyReply,
  ): Promise<boolean> {
    const type = TYPES[extname(file)] ?? "application/octet-stream";
    const encoding = COMPRESSIBLE.test(type) ? chooseEncoding(request) : undefined;
    const key = `${file} ${encoding ?? ""}`;
    let content = files.get(key);
    if (!content) {
      content = readFile(file).then((data) => (encoding ? COMPRESSORS[encoding](data) : data));
      files.set(key, content);
    }
    try {
      const data = await content;
      if (encoding) reply.header("content-encoding", encoding);
      reply
        .code(200)
        .type(type)
        .header("vary", "accept-encoding")
        .header(
          "cache-control",
          HASHED.test(file) ? "public, max-age=31536000, immutable" : "no-cache",
        )
        .send(data);
      return true;
    } catch {
      files.delete(key);
      return false;
    }
  }
}

const chooseEncoding = (request: FastifyRequest) =>
  (["br", "gzip"] as const).find((encoding) => accepts(request, encoding));

function readPath(url: string): string | undefined {
  try {
    return decodeURIComponent(url.split("?")[0]);
  } catch {
    return undefined;
  }
}

const missing = (request: FastifyRequest, reply: FastifyReply) =>
  reply.code(404).send({ error: `Nothing at ${request.method} ${request.url}` });
