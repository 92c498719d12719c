/** How lists of issues call one: by its ticker, if it has any, and its name. */
export const getIssueLabel = (ticker: string | undefined, name: string | undefined): string =>
  [ticker?.trim(), name].filter(Boolean).join(" - ");
