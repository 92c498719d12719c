import { issues, issueUrn } from "./marketIssues.ts";
import { quoteOf } from "./marketPrices.ts";

const QUARTER = 15 * 60_000;

const byTicker = new Map(issues.map((issue) => [issue.ticker, issue]));

/**
 * Returns the "[[urn:issue:…]]" placeholder for a stock quote in an article's text. An unknown
 * ticker gets the unlisted id 999, so the app drops its placeholder.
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
