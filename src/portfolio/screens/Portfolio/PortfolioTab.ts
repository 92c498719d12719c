/** The tabs of the portfolio screen, in display order. */
export enum PortfolioTab {
  OVERVIEW = "overview",
  POSITIONS = "positions",
}
