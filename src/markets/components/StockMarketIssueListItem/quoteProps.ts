import { getStockMarketName } from "../../model/getStockMarketName";
import type { IssueValue } from "../../model/IssueValue";

/** Turns a quote into primitive props, so that a memoised row only renders when a value changes. */
export const quoteProps = (quote: IssueValue) => ({
  urn: quote.urn,
  name: getStockMarketName(quote.ticker, quote.fullName),
  lastPrice: quote.lastPrice,
  currency: quote.currency,
  dayChangePercentage: quote.dayChangePercentage,
  dayChangePercentageIncrease: quote.dayChangePercentageIncrease,
  progression: quote.progression,
});
