/** Returns a security's label for lists: its ticker, if it has one, and its name. */
export const getIssueLabel = (ticker: string | undefined, name: string | undefined): string =>
  [ticker?.trim(), name].filter(Boolean).join(" - ");
