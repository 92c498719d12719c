/*
 * Reads the brand's funds from a security's JSON and splits them into partner funds and stock
 * funds. The sector funds stay empty here, because they come from a separate funds response.
 */
import { getUniqueArrayBy } from "@/core/mapping/getUniqueArrayBy";
import { Mapper } from "@/core/mapping/Mapper";
import type { Json } from "@/core/mapping/optional";
import { toText } from "@/core/mapping/toText";
import type { FundsBlock } from "./Fund";
import { MarketApiKeys } from "./MarketApiKeys";
import { readFunds } from "./readFunds";

const keys = MarketApiKeys.StockMarketIssue;

/** Extracts the investment funds that hold a security from the API's details of that security. */
export const StockFundsMapper = new Mapper<FundsBlock>("StockFundsMapper", (json) => {
  const lists = json[keys.funds] as Json | undefined;
  if (!lists) return undefined;
  const funds = readFunds(lists);
  // One fund without a `sector` key is enough to fill the stock funds, and then unsponsored funds
  // that have the key are listed too.
  const hasStockFunds = funds.some((fund) => !Object.hasOwn(fund, "sector"));
  const ownFunds = funds.filter((fund) => fund.sponsored === false);
  return {
    partnerFunds: funds.filter((fund) => fund.sponsored),
    sectorFunds: { funds: [] },
    stockFunds: hasStockFunds
      ? { funds: getUniqueArrayBy(ownFunds, "issueId"), ticker: toText(json[keys.ticker]) }
      : { funds: [] },
  };
});
