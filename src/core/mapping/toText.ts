/** Returns the value if it is a text. Anything else, including null, gives undefined. */
export const toText = (value: unknown): string | undefined =>
  typeof value === "string" ? value : undefined;

/** Returns the texts in a list, or undefined if the value is not a list. */
export const toTexts = (list: unknown): string[] | undefined =>
  Array.isArray(list) ? list.filter((item) => typeof item === "string") : undefined;
