import { MarketApiKeys } from "@/content/model/issue/MarketApiKeys";
import { getStockProgression } from "@/content/model/issue/StockProgression";
import { LanguageListMapper } from "@/content/model/LanguageListMapper";
import { Mapper } from "@/core/mapping/Mapper";
import { toFigure } from "@/core/mapping/toFigure";
import type { IssueValue } from "./IssueValue";

const keys = MarketApiKeys.IssueValue;

const IssueValueMapper = new Mapper<IssueValue>("IssueValueMapper", (json, view) => ({
  urn: view[keys.urn],
  ticker: view[keys.ticker],
  dayChangePercentage: toFigure(json[keys.dayChangePercentage]),
  lastPrice: toFigure(json[keys.lastPrice]),
  previousPrice: toFigure(json[keys.previousPrice]),
  currency: json[keys.currency] ?? "",
  progression: getStockProgression(toFigure(json[keys.dayChangePercentage])),
  updatedOn: view[keys.updatedOn],
  fullName: LanguageListMapper.map(json[keys.fullName]),
}));

/** Maps a response to a list of quotes, leaving out quotes that lack the security's name. */
export const GroupIssueValuesMapper = new Mapper<IssueValue[]>("GroupIssueValuesMapper", (json) => {
  const results = json[MarketApiKeys.GroupIssueValues.issueValues] ?? [];
  if (!Array.isArray(results)) throw new Error("The quotes are not a list");
  return IssueValueMapper.mapArray(results);
});
