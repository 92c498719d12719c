/*
 * Builds a security from its JSON by handing each nested object to a mapper of its own.
 * StockMarketIssueMapper at the end is the entry point and calls the others, some of which share
 * StockBidMapper and `copyFigures`. Numbers go through `toFigure`, while the remaining plain
 * fields are copied under the names in MarketApiKeys.
 */
import { Mapper } from "@/core/mapping/Mapper";
import type { Json } from "@/core/mapping/optional";
import { copyObjectProperties } from "@/core/mapping/properties";
import { toFigure } from "@/core/mapping/toFigure";
import { toText } from "@/core/mapping/toText";
import { LanguageListMapper } from "../LanguageListMapper";
import { MarketApiKeys } from "./MarketApiKeys";
import { PathMapper } from "./PathMapper";
import { RecentArticleListMapper } from "./RecentArticleListMapper";
import { StockFundsMapper } from "./StockFundsMapper";
import type {
  Consensus,
  CoreData,
  Statistics,
  StockBid,
  StockMarketIssue,
  StockValue,
} from "./StockMarketIssue";
import { getStockProgression } from "./StockProgression";

/**
 * The tables are renamed because the type imports above already use these four names.
 */
const {
  StockMarketIssue: issueKeys,
  StockValue: valueKeys,
  Statistics: statisticsKeys,
  CoreData: coreDataKeys,
} = MarketApiKeys;

/**
 * Each key serves both to read the JSON and to name the result's field, so it must be the same in
 * both. A key that the JSON lacks is still passed to `toFigure` and stays in the result.
 */
const copyFigures = (json: Json, keys: readonly string[]) =>
  Object.fromEntries(keys.map((key) => [key, toFigure(json[key])]));

/**
 * Also used for the twelve-month high and low, which have the same shape of a price and its time.
 */
export const StockBidMapper = new Mapper<StockBid>("StockBidMapper", (json, view) => ({
  price: toFigure(json.price),
  on: view.on,
}));

/**
 * The progression is derived from the same day change that is copied above it. With a boundary of
 * 0.5, for example, a change of 1.5 is an increase and 0.3 is none. A missing change counts as 0.
 */
export const StockValuesMapper = new Mapper<StockValue>("StockValuesMapper", (json, view) => ({
  ...copyObjectProperties(
    json,
    [valueKeys.type],
    [valueKeys.lastTime, valueKeys.lastIndication, valueKeys.updatedOn],
  ),
  ...copyFigures(json, [
    valueKeys.lastPrice,
    valueKeys.previousPrice,
    valueKeys.dayChangePercentage,
    valueKeys.lowPrice,
    valueKeys.highPrice,
    valueKeys.openPrice,
    valueKeys.volume,
  ]),
  progression: getStockProgression(toFigure(json[valueKeys.dayChangePercentage])),
  bid: StockBidMapper.map(view[valueKeys.bid]),
  ask: StockBidMapper.map(view[valueKeys.ask]),
  last: StockBidMapper.map(view[valueKeys.last]),
}));

const StatisticsDifferencesMapper = new Mapper<NonNullable<Statistics["differences"]>>(
  "StatisticsDifferencesMapper",
  (json) => copyFigures(json, ["1Year", "startOfYear"]),
);

export const StatisticsMapper = new Mapper<Statistics>("StatisticsMapper", (_json, view) => ({
  high12Month: StockBidMapper.map(view[statisticsKeys.high12Month]),
  low12Month: StockBidMapper.map(view[statisticsKeys.low12Month]),
  differences: StatisticsDifferencesMapper.map(view[statisticsKeys.differences]),
}));

export const CoreDataMapper = new Mapper<CoreData>("CoreDataMapper", (json) => {
  // Apart from `urn` and `year`, every key in the table is read as a figure. A new key is
  // therefore converted to a number unless it is taken out here as well.
  const { urn, year, ...figures } = coreDataKeys;
  return {
    ...copyObjectProperties(json, [urn, year]),
    ...copyFigures(json, Object.values(figures)),
  };
});

export const ConsensusMapper = new Mapper<Consensus>("ConsensusMapper", (json) => ({
  marketCap: toFigure(json[MarketApiKeys.Consensus.marketCap]),
}));

/**
 * Lists of other publications come back from RecentArticleListMapper as undefined, since a
 * security can carry lists from several agency groups.
 */
export const StockMarketIssueEmbeddedMapper = new Mapper<NonNullable<StockMarketIssue["embedded"]>>(
  "StockMarketIssueEmbeddedMapper",
  (_json, view) => ({
    recentArticles: RecentArticleListMapper.mapArray(view[MarketApiKeys.Embedded.recentArticles]),
  }),
);

/**
 * Converts a security from the server's JSON. Returns undefined if it has no price data, so that
 * lists leave it out.
 */
export const StockMarketIssueMapper = new Mapper<StockMarketIssue>(
  "StockMarketIssueMapper",
  (json, view) => {
    // Only the presence of the object is tested, so an empty `values` object passes and goes on to
    // StockValuesMapper.
    if (!json[issueKeys.values]) return undefined;
    // StockFundsMapper gets the whole security instead of a nested object, because it needs the
    // ticker that stands beside the fund lists.
    return {
      ...copyObjectProperties(
        json,
        [issueKeys.urn, issueKeys.exchangeCode],
        [
          issueKeys.currency,
          issueKeys.mic,
          issueKeys.isinCode,
          issueKeys.instrumentType,
          issueKeys.listingAmount,
          issueKeys.issuePercentage,
          issueKeys.commentEnabled,
        ],
      ),
      ticker: toText(json[issueKeys.ticker]) ?? "",
      fullName: LanguageListMapper.map(view[issueKeys.fullName]),
      shortName: LanguageListMapper.map(view[issueKeys.shortName]),
      paths: PathMapper.mapArray(view[issueKeys.paths]),
      statistics: StatisticsMapper.map(view[issueKeys.statistics]),
      embedded: StockMarketIssueEmbeddedMapper.map(view[issueKeys.embedded]),
      values: StockValuesMapper.map(json[issueKeys.values]),
      coreData: CoreDataMapper.map(view[issueKeys.coreData]),
      consensus: ConsensusMapper.map(view[issueKeys.consensus]),
      funds: StockFundsMapper.map(json),
    };
  },
);
