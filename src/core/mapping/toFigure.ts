/** A figure of an answer. Null and anything else that is no number count as missing, never as 0. */
export const toFigure = (value: unknown): number | undefined =>
  typeof value === "number" ? value : undefined;
