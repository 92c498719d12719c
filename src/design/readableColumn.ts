import { Metrics } from "./metrics";

/** This style centres a block and limits it to a readable width. */
export const readableColumn = {
  width: "100%",
  maxWidth: Metrics.safeTabletWidth,
  alignSelf: "center",
} as const;
