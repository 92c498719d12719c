/*
 * Sorts the brand's funds from a funds response into sponsored partner funds and the rest, which
 * are labelled with a sector or a ticker. The result is undefined if the response has no fund
 * lists.
 */
import { Mapper } from "@/core/mapping/Mapper";
import type { Json } from "@/core/mapping/optional";
import { toText } from "@/core/mapping/toText";
import { getLanguageKey } from "@/design/texts/i18n";
import type { FundsAnswer } from "./Fund";
import { MarketApiKeys } from "./MarketApiKeys";
import { readFunds } from "./readFunds";

const keys = MarketApiKeys.StockMarketIssue;
const SECTOR = "sector";

/** Maps the funds of a sector if the response names a sector, and otherwise those of a security. */
export const FundMapper = new Mapper<FundsAnswer>("FundMapper", (json) => {
  const lists = json[keys.funds] as Json | undefined;
  if (!lists) return undefined;
  const funds = readFunds(lists);
  // A fund whose `sponsored` is neither true nor false ends up in neither list.
  const partnerFunds = funds.filter((fund) => fund.sponsored === true);
  const items = funds.filter((fund) => fund.sponsored === false);
  if (!Object.hasOwn(json, SECTOR)) {
    return { partnerFunds, funds: { ticker: toText(json[keys.ticker]), items } };
  }
  const names = json[SECTOR] as Json;
  // Without a name in the current language the sector is an empty string, not undefined.
  const sector = toText(names[getLanguageKey()]) ?? "";
  return { partnerFunds, funds: { sector, items } };
});
