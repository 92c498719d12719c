import { issues, issueUrn } from "./marketIssues.ts";
import { quoteOf } from "./marketPrices.ts";

const QUARTER = 15 * 60_000;

const byTicker = new Map(issues.map((issue) => [issue.ticker, issue]));

/** "[[urn:issue:…]]", the place of a quote in a text. Nothing here lists 999: its mark is dropped. */
export const issueMark = (ticker: string) => `[[${issueUrn(byTicker.get(ticker)?.id ?? 999)}]]`;

/** The quote of a listed issue as articles embed it: a quarter of an hour old at most. */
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
