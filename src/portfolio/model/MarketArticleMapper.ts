import { MarketApiKeys } from "@/content/model/issue/MarketApiKeys";
import { getStockProgression } from "@/content/model/issue/StockProgression";
import { trimImageUrl } from "@/content/model/media/images";
import { Mapper } from "@/core/mapping/Mapper";
import type { Json } from "@/core/mapping/optional";
import { copyDeepProperty } from "@/core/mapping/properties";
import { toFigure } from "@/core/mapping/toFigure";
import { toText } from "@/core/mapping/toText";
import { formatDateTime, fullDate } from "@/design/formats/dates";
import type { MarketArticle, MarketArticleTicker } from "./MarketArticle";
import { PortfolioApiKeys } from "./PortfolioApiKeys";

const keys = PortfolioApiKeys.PortfolioArticle;

const MarketArticleTickerMapper = new Mapper<MarketArticleTicker>(
  "MarketArticleTickerMapper",
  (json) => {
    const ticker = toText(json[MarketApiKeys.StockMarketIssue.name]);
    if (!ticker) return undefined;
    const dayChangePercentage = toFigure(json[MarketApiKeys.IssueValue.percentage]);
    const progression = getStockProgression(dayChangePercentage);
    return {
      urn: json[keys.urn],
      ticker,
      progression,
      values: {
        dayChangePercentage,
        highPrice: 0,
        lastPrice: 0,
        lowPrice: 0,
        previousPrice: 0,
        progression,
        type: "",
        updatedOn: "",
      },
    };
  },
);

const toImage = (url: string, urn: unknown) => (url ? { url, urn } : undefined);

/**
 * Maps two kinds of article: those on the market overview, which have all timestamps, and those
 * about a portfolio holding, which have only a date and a URL.
 */
export const MarketArticleMapper = new Mapper<MarketArticle>("MarketArticleMapper", (json) => {
  const urn = json[keys.urn];
  const title = toText(json[keys.title]) ?? "";
  const changes = json[keys.changeTracking] as Json | undefined;
  const updatedOn = (changes ?? json)[keys.updatedOn] as string | undefined;
  if (!changes) {
    return {
      urn,
      updatedOn: updatedOn ? formatDateTime(updatedOn, new Date()) : "",
      createdOn: "",
      fullTimestamp: "",
      publishedOn: "",
      timestamp: "",
      title,
      embedded: {},
      mainImage: toImage(String(json[keys.imageUrl] ?? ""), urn),
      section: "",
    };
  }
  const imageUrl = copyDeepProperty(json, [keys.image, keys.url], "");
  return {
    urn,
    updatedOn: updatedOn ?? "",
    createdOn: changes[keys.createdOn] ?? "",
    fullTimestamp: updatedOn ? fullDate(updatedOn) : "",
    publishedOn: changes[keys.publishedOn] ?? "",
    timestamp: updatedOn ? formatDateTime(updatedOn, new Date()) : "",
    title,
    embedded: { issues: MarketArticleTickerMapper.mapArray(json[keys.tickers]) },
    mainImage: toImage(trimImageUrl(String(imageUrl)), urn),
    requestId: json[keys.requestId],
    recommendationType: json[keys.recommendationType],
    recommendationUserGroup: json[keys.recommendationUserGroup],
    section: "",
  };
});
