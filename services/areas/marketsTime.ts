import type { ServiceContext } from "../context.ts";

/** Returns the time for which prices are quoted. Tests freeze it with the "markets.time" option. */
export const marketTime = ({ control }: ServiceContext): number =>
  control.option("markets.time", 0) || Date.now();
