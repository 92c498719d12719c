import { getStockMarketName } from "./getStockMarketName";
import type { IssueValue } from "./IssueValue";

/** Highest day change first; an issue without one stands between the risen and the fallen. */
export const compareIssueValues = (one: IssueValue, other: IssueValue): number =>
  (other.dayChangePercentage ?? 0) - (one.dayChangePercentage ?? 0);

/** To look them up anew for each comparison would hold up the page. */
const names = new WeakMap<IssueValue, string>();

function nameOf(quote: IssueValue): string {
  const name =
    names.get(quote) ?? getStockMarketName(quote.ticker, quote.fullName).toLocaleLowerCase();
  names.set(quote, name);
  return name;
}

/** By the name that the reader sees. */
export const compareNameIssueValues = (one: IssueValue, other: IssueValue): number =>
  nameOf(one).localeCompare(nameOf(other));
