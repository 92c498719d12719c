/** Returns the value if it is true or false. Anything else, including null, gives undefined. */
export const toFlag = (value: unknown): boolean | undefined =>
  typeof value === "boolean" ? value : undefined;
