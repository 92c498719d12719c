export type SearchIssue = {
  urn: string;
  name: string;
  currency?: string;
  ticker?: string;
  /** The security's day change in percent. */
  percent?: number;
  price?: number;
};
