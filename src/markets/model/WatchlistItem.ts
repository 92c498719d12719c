export type WatchlistItem = {
  urn: string;
  issueUrn?: string;
};

export const hasIssueInWatchlist = (items: WatchlistItem[] | undefined, issueUrn: string) =>
  items?.some((item) => item.issueUrn === issueUrn) ?? false;
