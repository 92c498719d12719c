import type { ServiceContext } from "../context.ts";

/** The moment whose prices hold. Tests stop the clock with the option "markets.time". */
export const marketTime = ({ control }: ServiceContext): number =>
  control.option("markets.time", 0) || Date.now();
