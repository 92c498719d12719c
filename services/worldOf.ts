import type { FastifyRequest } from "fastify";
import type { ServiceContext } from "./context.ts";
import type { World } from "./samples/world.ts";

/**
 * Returns the brand, origin and current time that are used to generate the sample content for a
 * request.
 */
export const worldOf = (
  { brand, originOf, control }: ServiceContext,
  request: FastifyRequest,
): World => ({
  brand,
  origin: originOf(request),
  now: Date.now(),
  // A test makes new sample articles and live blog posts appear by increasing the "published"
  // option of the local services.
  published: control.option("published", 0),
});
