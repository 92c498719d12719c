import type { FastifyRequest } from "fastify";
import type { ServiceContext } from "./context.ts";
import type { World } from "./samples/world.ts";

/** Returns the brand, origin and time from which this request's sample content is built. */
export const worldOf = (
  { brand, originOf, control }: ServiceContext,
  request: FastifyRequest,
): World => ({
  brand,
  origin: originOf(request),
  now: Date.now(),
  // A test publishes new articles and live posts by raising the "published" option.
  published: control.option("published", 0),
});
