import { promisify } from "node:util";
import zlib from "node:zlib";
import type { FastifyRequest } from "fastify";

export const gzip = promisify(zlib.gzip);

/** Whether the client can read an answer that is compressed in this way. */
export const accepts = ({ headers }: FastifyRequest, encoding: "br" | "gzip"): boolean =>
  new RegExp(`\\b${encoding}\\b`).test(String(headers["accept-encoding"] ?? ""));
