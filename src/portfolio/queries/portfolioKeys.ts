/** Under which the reader's portfolios are kept. Whoever changes one refreshes what shows it. */
export const portfolioKeys = {
  list: ["portfolioItems"],
  detail: (portfolioUrn: string) => ["portfolio", portfolioUrn],
  history: (portfolioUrn: string, issueUrn: string) => [
    "transactionHistory",
    portfolioUrn,
    issueUrn,
  ],
} as const;
