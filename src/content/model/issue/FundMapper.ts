import { getAgency } from "@/core/config/buildConfig";
import { Mapper } from "@/core/mapping/Mapper";
import type { Json } from "@/core/mapping/optional";
import { getLanguageKey } from "@/design/texts/i18n";
import type { Fund, FundsAnswer } from "./Fund";
import { MarketApiKeys } from "./MarketApiKeys";

const keys = MarketApiKeys.StockMarketIssue;
const SECTOR = "sector";

/** Maps the funds of a sector if the response names a sector, and otherwise those of a security. */
export const FundMapper = new Mapper<FundsAnswer>("FundMapper", (json) => {
  const lists = json[keys.funds] as Json | undefined;
  if (!lists) return undefined;
  const funds = (lists[getAgency()] ?? []) as Fund[];
  const partnerFunds = funds.filter((fund) => fund.sponsored === true);
  const items = funds.filter((fund) => fund.sponsored === false);
  if (!Object.hasOwn(json, SECTOR)) {
    return { partnerFunds, funds: { ticker: json[keys.ticker], items } };
  }
  const names = json[SECTOR] as Json;
  const sector = names[getLanguageKey()] || "";
  return { partnerFunds, funds: { sector, items } };
});
