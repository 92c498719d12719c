/*
 * Picks the list under the current agency's key and maps its entries, or returns an empty array if
 * there is none.
 */
import { getAgency } from "@/core/config/buildConfig";
import { Mapper } from "@/core/mapping/Mapper";
import type { Json } from "@/core/mapping/optional";
import { toFigure } from "@/core/mapping/toFigure";
import { toText } from "@/core/mapping/toText";
import type { Fund } from "./Fund";

/**
 * The spread keeps the other JSON fields, including whether `sector` exists, which
 * StockFundsMapper checks.
 */
const FundEntryMapper = new Mapper<Fund>("FundEntryMapper", (json) => ({
  ...json,
  name: toText(json.name),
  percent: toFigure(json.percent),
}));

/** Reads the brand's own list from the server's lists of funds. */
export const readFunds = (lists: unknown): Fund[] =>
  FundEntryMapper.mapArray((lists as Json)[getAgency()]) ?? [];
