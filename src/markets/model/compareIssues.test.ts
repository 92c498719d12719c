import { StockProgression } from "@/content/model/issue/StockProgression";
import { compareIssueValues, compareNameIssueValues } from "./compareIssues";

const quote = (ticker: string, dayChangePercentage?: number, name?: string) => ({
  urn: ticker,
  ticker,
  dayChangePercentage,
  currency: "",
  progression: StockProgression.NONE,
  fullName: name === undefined ? {} : { _default: name },
});

const quotes = [
  quote("d", -0.5, "Élan"),
  quote("b", undefined, "zee"),
  quote("fa"),
  quote("a", 1, "Eb"),
];
const tickers = (compare: typeof compareIssueValues) =>
  [...quotes].sort(compare).map(({ ticker }) => ticker);

test("quotes are sorted by day change, a missing one counting as none, or by the name shown", () => {
  expect(tickers(compareIssueValues)).toEqual(["a", "b", "fa", "d"]);
  expect(tickers(compareNameIssueValues)).toEqual(["a", "d", "fa", "b"]);
});
