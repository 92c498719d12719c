/**
 * Returns the value if it is a number. Anything else, including null, gives undefined rather than
 * 0.
 */
export const toFigure = (value: unknown): number | undefined =>
  typeof value === "number" ? value : undefined;
