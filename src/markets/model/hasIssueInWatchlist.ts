import type { WatchlistItem } from "./WatchlistItem";

export const hasIssueInWatchlist = (items: WatchlistItem[] | undefined, issueUrn: string) =>
  items?.some((item) => item.issueUrn === issueUrn) ?? false;
