import { LanguageListMapper } from "@/content/model/LanguageListMapper";
import { copyTexts } from "@/core/mapping/copyTexts";
import { Mapper } from "@/core/mapping/Mapper";
import { mapList } from "@/core/mapping/mapList";
import { transformOptional } from "@/core/mapping/optional";
import { toFigure } from "@/core/mapping/toFigure";
import { toFlag } from "@/core/mapping/toFlag";
import { toText } from "@/core/mapping/toText";
import { MarketArticleMapper } from "./MarketArticleMapper";
import { previousCloseFlags, yieldFlags } from "./marketPercentage";
import type {
  Portfolio,
  PortfolioItem,
  PortfolioPerformance,
  PortfolioSearchIssue,
} from "./Portfolio";
import { PortfolioApiKeys } from "./PortfolioApiKeys";
import { readUrn } from "./readUrn";

const {
  Portfolio: portfolioKeys,
  PortfolioPerformance: performanceKeys,
  PortfolioItem: itemKeys,
  PortfolioIssue: issueKeys,
  PortfolioSearchIssue: searchKeys,
  Transaction,
} = PortfolioApiKeys;

const PortfolioPerformanceMapper = new Mapper<PortfolioPerformance>(
  "PortfolioPerformanceMapper",
  (json) => ({
    yieldValue: toFigure(json[performanceKeys.yieldValue]),
    buyValue: toFigure(json[performanceKeys.buyValue]),
    currentValue: toFigure(json[performanceKeys.currentValue]),
    yieldPercentage: toFigure(json[performanceKeys.yieldPercentage]),
    previousCloseValue: toFigure(json[performanceKeys.previousCloseValue]),
    previousClosePercentage: toFigure(json[performanceKeys.previousSlotPercentage]),
    previousCloseGain: toFigure(json[performanceKeys.previousSlotGain]),
    ...yieldFlags(toFigure(json[performanceKeys.yieldPercentage])),
    ...previousCloseFlags(toFigure(json[performanceKeys.previousSlotPercentage])),
  }),
  true,
);

const PortfolioIssueMapper = new Mapper<PortfolioItem>(
  "PortfolioIssueMapper",
  (json) => ({
    urn: readUrn(json),
    shortName: LanguageListMapper.map(json[issueKeys.shortName]),
    amount: toFigure(json[itemKeys.amount]),
    currentValue: toFigure(json[itemKeys.currentValue]),
    dayChange: toFigure(json[itemKeys.dayChange]),
    previousCloseValue: toFigure(json[itemKeys.previousCloseValue]),
    previousClosePercentage: toFigure(json[itemKeys.previousClosePercentage]),
    yield: toFigure(json[itemKeys.yield]),
    currentExchangeRate: toFigure(json[itemKeys.currentExchangeRate]),
    ...previousCloseFlags(toFigure(json[itemKeys.previousClosePercentage])),
    currency: toText(json[Transaction.currency]),
    relatedArticle: MarketArticleMapper.mapArray(json[itemKeys.relatedArticles]) ?? [],
  }),
  true,
);

/** Maps a portfolio from the list response, where the performance is a nested object. */
export const PortfolioMapper = new Mapper<Portfolio>(
  "PortfolioMapper",
  (json, view) => {
    const { name = "", note } = copyTexts(json, [portfolioKeys.name], [portfolioKeys.note]);
    return {
      urn: readUrn(json),
      name,
      note,
      isDefault: toFlag(json[portfolioKeys.isDefault]),
      performance: PortfolioPerformanceMapper.map(json[portfolioKeys.performance]),
      issues: PortfolioIssueMapper.mapArray(view[portfolioKeys.items]),
    };
  },
  true,
);

/** Maps one page of a portfolio's details, where the performance figures are top-level fields. */
export const PortfolioDetailMapper = new Mapper<Portfolio>(
  "PortfolioDetailMapper",
  (json, view) => ({
    urn: readUrn(json),
    name: toText(json[portfolioKeys.name]) ?? "",
    performance: {
      currentValue: toFigure(json[performanceKeys.currentValue]),
      previousCloseGain: toFigure(json[performanceKeys.previousSlotGain]),
      previousClosePercentage: toFigure(json[performanceKeys.previousSlotPercentage]),
      yieldPercentage: toFigure(json[performanceKeys.yieldPercentage]),
      yieldValue: toFigure(json[performanceKeys.yieldValue]),
      ...yieldFlags(toFigure(json[performanceKeys.yieldPercentage])),
      ...previousCloseFlags(toFigure(json[performanceKeys.previousSlotPercentage])),
    },
    isDefault: toFlag(json[portfolioKeys.isDefault]),
    note: toText(json[portfolioKeys.note]),
    issues: transformOptional(view[portfolioKeys.issues], (list) =>
      mapList(PortfolioIssueMapper, list, "urn"),
    ),
  }),
  true,
);

export const PortfolioSearchIssuehMapper = new Mapper<PortfolioSearchIssue>(
  "PortfolioSearchIssuehMapper",
  (json) => {
    const issueUrn = toText(json[searchKeys.issueUrn]);
    if (!issueUrn) return undefined;
    return {
      id: json[searchKeys.id],
      exchangeName: toText(json[searchKeys.exchangeName]),
      issueUrn,
      shortName: toText(json[searchKeys.shortName]),
      ticker: toText(json[searchKeys.ticker]),
      type: json[searchKeys.securityType],
    };
  },
);
