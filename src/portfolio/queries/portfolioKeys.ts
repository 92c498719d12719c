/** Under which the reader's portfolios are kept. Whoever changes one refreshes what shows it. */
export const portfolioKeys = {
  list: ["portfolioItems"],
  detail: (portfolioUrn: string) => ["portfolio", portfolioUrn],
  history: (portfolioUrn: string, issueUrn: string) => [
    ...portfolioKeys.histories(portfolioUrn),
    issueUrn,
  ],
  /** Those of all issues. */
  histories: (portfolioUrn: string) => ["transactionHistory", portfolioUrn],
};
