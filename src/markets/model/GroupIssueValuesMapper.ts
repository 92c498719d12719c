import { MarketApiKeys } from "@/content/model/issue/MarketApiKeys";
import { getStockProgression } from "@/content/model/issue/StockProgression";
import { LanguageListMapper } from "@/content/model/LanguageListMapper";
import { Mapper } from "@/core/mapping/Mapper";
import { mapList } from "@/core/mapping/mapList";
import { toFigure } from "@/core/mapping/toFigure";
import { toText } from "@/core/mapping/toText";
import type { IssueValue } from "./IssueValue";

const keys = MarketApiKeys.IssueValue;

const IssueValueMapper = new Mapper<IssueValue>("IssueValueMapper", (json) => {
  const urn = toText(json[keys.urn]);
  if (!urn) return undefined;
  const dayChangePercentage = toFigure(json[keys.dayChangePercentage]);
  return {
    urn,
    ticker: toText(json[keys.ticker]),
    dayChangePercentage,
    lastPrice: toFigure(json[keys.lastPrice]),
    previousPrice: toFigure(json[keys.previousPrice]),
    currency: toText(json[keys.currency]) ?? "",
    progression: getStockProgression(dayChangePercentage),
    updatedOn: toText(json[keys.updatedOn]),
    fullName: LanguageListMapper.map(json[keys.fullName]),
  };
});

/** Maps a response to a list of quotes. A response without the list holds no quotes. */
export const GroupIssueValuesMapper = new Mapper<IssueValue[]>("GroupIssueValuesMapper", (json) =>
  mapList(IssueValueMapper, json[MarketApiKeys.GroupIssueValues.issueValues] ?? [], "urn"),
);
