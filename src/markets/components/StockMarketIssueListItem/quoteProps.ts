import { getStockMarketName } from "../../model/getStockMarketName";
import type { IssueValue } from "../../model/IssueValue";

/** What a row shows of a quote, as the plain values by which it knows whether to draw anew. */
export const quoteProps = (quote: IssueValue) => ({
  urn: quote.urn,
  name: getStockMarketName(quote.ticker, quote.fullName),
  lastPrice: quote.lastPrice,
  currency: quote.currency,
  dayChangePercentage: quote.dayChangePercentage,
  dayChangePercentageIncrease: quote.dayChangePercentageIncrease,
  progression: quote.progression,
});
