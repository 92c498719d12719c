import { Metrics } from "./metrics";

/** A block no wider than is good to read, in the middle of the screen. */
export const readableColumn = {
  width: "100%",
  maxWidth: Metrics.safeTabletWidth,
  alignSelf: "center",
} as const;
