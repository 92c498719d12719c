import { LanguageListMapper } from "@/content/model/LanguageListMapper";
import { Mapper } from "@/core/mapping/Mapper";
import { copyObjectProperties } from "@/core/mapping/properties";
import { MarketArticleMapper } from "./MarketArticleMapper";
import { previousCloseFlags, yieldFlags } from "./marketPercentage";
import type {
  Portfolio,
  PortfolioItem,
  PortfolioPerformance,
  PortfolioSearchIssue,
} from "./Portfolio";
import { PortfolioApiKeys } from "./PortfolioApiKeys";

const {
  Portfolio: portfolioKeys,
  PortfolioPerformance: performanceKeys,
  PortfolioItem: itemKeys,
  PortfolioIssue: issueKeys,
  PortfolioSearchIssue: searchKeys,
  Transaction,
} = PortfolioApiKeys;

type Percentage = number | undefined;

const PortfolioPerformanceMapper = new Mapper<PortfolioPerformance>(
  "PortfolioPerformanceMapper",
  (json, view) => ({
    yieldValue: view[performanceKeys.yieldValue],
    buyValue: view[performanceKeys.buyValue],
    currentValue: view[performanceKeys.currentValue],
    yieldPercentage: view[performanceKeys.yieldPercentage],
    previousCloseValue: view[performanceKeys.previousCloseValue],
    previousClosePercentage: view[performanceKeys.previousSlotPercentage],
    previousCloseGain: view[performanceKeys.previousSlotGain],
    ...yieldFlags(json[performanceKeys.yieldPercentage] as Percentage),
    ...previousCloseFlags(json[performanceKeys.previousSlotPercentage] as Percentage),
  }),
  true,
);

const PortfolioIssueMapper = new Mapper<PortfolioItem>(
  "PortfolioIssueMapper",
  (json, view) => ({
    urn: json[issueKeys.urn],
    shortName: LanguageListMapper.map(json[issueKeys.shortName]),
    amount: view[itemKeys.amount],
    currentValue: view[itemKeys.currentValue],
    dayChange: view[itemKeys.dayChange],
    previousCloseValue: view[itemKeys.previousCloseValue],
    previousClosePercentage: view[itemKeys.previousClosePercentage],
    yield: json[itemKeys.yield] || 0,
    currentExchangeRate: json[itemKeys.currentExchangeRate] || 0,
    ...previousCloseFlags(json[itemKeys.previousClosePercentage] as Percentage),
    currency: json[Transaction.currency],
    relatedArticle: MarketArticleMapper.mapArray(json[itemKeys.relatedArticles]) ?? [],
  }),
  true,
);

/** A portfolio of the list, with its performance in a record of its own. */
export const PortfolioMapper = new Mapper<Portfolio>(
  "PortfolioMapper",
  (json, view) => ({
    ...copyObjectProperties(json, [portfolioKeys.urn, portfolioKeys.name], [portfolioKeys.note]),
    isDefault: view[portfolioKeys.isDefault],
    performance: PortfolioPerformanceMapper.map(json[portfolioKeys.performance]),
    issues: PortfolioIssueMapper.mapArray(view[portfolioKeys.items]),
  }),
  true,
);

/** One page of a portfolio, whose figures stand beside its name. */
export const PortfolioDetailMapper = new Mapper<Portfolio>(
  "PortfolioDetailMapper",
  (json, view) => ({
    urn: json[portfolioKeys.urn],
    name: json[portfolioKeys.name],
    performance: {
      currentValue: json[performanceKeys.currentValue],
      previousCloseGain: json[performanceKeys.previousSlotGain],
      previousClosePercentage: json[performanceKeys.previousSlotPercentage],
      yieldPercentage: json[performanceKeys.yieldPercentage],
      yieldValue: json[performanceKeys.yieldValue],
      ...yieldFlags(json[performanceKeys.yieldPercentage] as Percentage),
      ...previousCloseFlags(json[performanceKeys.previousSlotPercentage] as Percentage),
    },
    isDefault: json[portfolioKeys.isDefault],
    note: json[portfolioKeys.note],
    issues: PortfolioIssueMapper.mapArray(view[portfolioKeys.issues]),
  }),
  true,
);

export const PortfolioSearchIssuehMapper = new Mapper<PortfolioSearchIssue>(
  "PortfolioSearchIssuehMapper",
  (json) => ({
    id: json[searchKeys.id],
    exchangeName: json[searchKeys.exchangeName],
    issueUrn: json[searchKeys.issueUrn],
    shortName: json[searchKeys.shortName],
    ticker: json[searchKeys.ticker],
    type: json[searchKeys.securityType],
  }),
);
