import { StockProgression } from "@/content/model/issue/StockProgression";
import type { IssueValue } from "./IssueValue";
import { toTickers } from "./Ticker";

const quote = (urn: string, ticker?: string): IssueValue => ({
  urn,
  ticker,
  currency: "EUR",
  progression: StockProgression.NONE,
  fullName: {},
});
const item = (issueUrn: string, displayName = "") => ({ issueUrn, displayName });

test("the strip follows the newsroom's order and shows only what has a quote", () => {
  const items = [
    item("b", "Bel"),
    item("a"),
    item("b", "Again"),
    item("silent"),
    item("bare", "Bare"),
  ];
  const quotes = [quote("a", "AA"), quote("b", "BB"), quote("bare"), quote("foreign", "FF")];
  const tickers = toTickers(items, quotes).map(({ urn, name }) => [urn, name]);
  expect(tickers).toEqual([
    ["b", "Bel"],
    ["a", ""],
  ]);
});
