/** The ways to look at a portfolio, in the order of their tabs. */
export enum PortfolioTab {
  OVERVIEW = "overview",
  POSITIONS = "positions",
}
