/** The query keys of the portfolio data. A mutation refetches the queries that it affects. */
export const portfolioKeys = {
  list: ["portfolioItems"],
  detail: (portfolioUrn: string) => ["portfolio", portfolioUrn],
  history: (portfolioUrn: string, issueUrn: string) => [
    ...portfolioKeys.histories(portfolioUrn),
    issueUrn,
  ],
  /** The query key prefix of all transaction histories of a portfolio. */
  histories: (portfolioUrn: string) => ["transactionHistory", portfolioUrn],
};
