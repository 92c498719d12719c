import type { ServiceContext } from "../context.ts";

/**
 * Returns the time for which the local services simulate stock prices. Tests freeze that time with
 * the "markets.time" option.
 */
export const marketTime = ({ control }: ServiceContext): number =>
  control.option("markets.time", 0) || Date.now();
