/** Returns the security's id for the chart service, or 0 if the URN is not a security's. */
export const getIssueId = (urn: string): number =>
  Number.parseInt(/^urn:issue:(\d+)$/.exec(urn)?.[1] ?? "0", 10);
