import type { IssueValue } from "./IssueValue";
import type { MarketItem } from "./MarketConfigMapper";

/** A security on a small card. Its ticker code is shown unless the newsroom gave it a name. */
export type Ticker = Pick<IssueValue, "urn" | "ticker" | "dayChangePercentage" | "progression"> & {
  name?: string;
};

/**
 * Returns the ticker strip's items in the configured order, without securities that lack a quote or
 * a ticker.
 */
export function toTickers(items: readonly MarketItem[], quotes: readonly IssueValue[]): Ticker[] {
  const names = new Map<string | undefined, string>();
  for (const { issueUrn, displayName } of items) {
    if (!names.has(issueUrn)) names.set(issueUrn, displayName);
  }
  return [...names].flatMap(([issueUrn, name]) => {
    const quote = quotes.find(({ urn }) => urn === issueUrn);
    if (!quote?.ticker) return [];
    const { urn, ticker, dayChangePercentage, progression } = quote;
    return { urn, ticker, name, dayChangePercentage, progression };
  });
}
