import { MarketApiKeys } from "@/content/model/issue/MarketApiKeys";
import { getStockProgression } from "@/content/model/issue/StockProgression";
import { LanguageListMapper } from "@/content/model/LanguageListMapper";
import { Mapper } from "@/core/mapping/Mapper";
import type { IssueValue } from "./IssueValue";

const keys = MarketApiKeys.IssueValue;

const IssueValueMapper = new Mapper<IssueValue>("IssueValueMapper", (json, view) => ({
  urn: view[keys.urn],
  ticker: view[keys.ticker],
  dayChangePercentage: view[keys.dayChangePercentage],
  lastPrice: view[keys.lastPrice],
  previousPrice: view[keys.previousPrice],
  currency: json[keys.currency] ?? "",
  progression: getStockProgression(json[keys.dayChangePercentage] as number | undefined),
  updatedOn: view[keys.updatedOn],
  fullName: LanguageListMapper.map(json[keys.fullName]),
}));

/** The quotes of an answer; a quote without names drops out. */
export const GroupIssueValuesMapper = new Mapper<IssueValue[]>("GroupIssueValuesMapper", (json) => {
  return IssueValueMapper.mapArray(json[MarketApiKeys.GroupIssueValues.issueValues]) ?? [];
});
