import { issues, issueUrn } from "./marketIssues.ts";
import { quoteOf } from "./marketPrices.ts";

const QUARTER = 15 * 60_000;

const byTicker = new Map(issues.map((issue) => [issue.ticker, issue]));

/**
 * Returns the "[[urn:issue:…]]" placeholder that the app replaces with a stock quote in an
 * article's text. An unknown ticker gets the id 999, which has no quote, so the app shows nothing.
 */
export const issueMark = (ticker: string) => `[[${issueUrn(byTicker.get(ticker)?.id ?? 999)}]]`;

/** Returns a stock quote in the form that articles embed. It is at most 15 minutes old. */
export function embeddedIssue(now: number, ticker: string) {
  const issue = byTicker.get(ticker);
  if (!issue) return undefined;
  const time = now - (now % QUARTER);
  return {
    urn: issueUrn(issue.id),
    exchangeCode: issue.exchange,
    ticker,
    currency: issue.currency,
    shortName: issue.names,
    values: { type: "INTRADAY", ...quoteOf(issue, time), updatedOn: new Date(time).toISOString() },
  };
}
