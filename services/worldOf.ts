import type { FastifyRequest } from "fastify";
import type { ServiceContext } from "./context.ts";
import type { World } from "./samples/world.ts";

/** The sample paper as it stands for this request. */
export const worldOf = (
  { brand, originOf, control }: ServiceContext,
  request: FastifyRequest,
): World => ({
  brand,
  origin: originOf(request),
  now: Date.now(),
  // A test lets new articles and live posts come out by raising this.
  published: control.option("published", 0),
});
