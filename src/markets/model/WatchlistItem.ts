/** One entry of the reader's list of followed issues. */
export type WatchlistItem = {
  urn: string;
  issueUrn?: string;
};
