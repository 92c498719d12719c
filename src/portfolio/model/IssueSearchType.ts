/** The kinds of securities that can be searched, as the server calls them. */
export enum IssueSearchType {
  SHARE = "share",
  FUND = "fund",
  OPTION = "option",
}
