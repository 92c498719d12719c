/** The number by which the chart service knows an issue; 0 for anything but an issue's URN. */
export const getIssueId = (urn: string): number =>
  Number.parseInt(/^urn:issue:(\d+)$/.exec(urn)?.[1] ?? "0", 10);
