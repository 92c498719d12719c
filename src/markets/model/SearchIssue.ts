export type SearchIssue = {
  urn: string;
  name: string;
  currency?: string;
  ticker?: string;
  /** The day change in percent. */
  percent?: number;
  price?: number;
};
