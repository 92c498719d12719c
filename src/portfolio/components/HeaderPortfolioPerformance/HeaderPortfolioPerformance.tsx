type HeaderPortfolioPerformanceProps = {
  /** Gets the URN of the reader's default portfolio. */
  onPress: (urn: string) => void;
  testID?: string;
};

/** How the reader's default portfolio does today. Draws nothing without one. */
export function HeaderPortfolioPerformance(_props: HeaderPortfolioPerformanceProps) {
  return null;
}
