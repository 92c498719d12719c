import { BlogPostMapper, HeadlineMapper } from "@/content/model/article/BlogArticleMapper";
import { AdvertisementTypes } from "@/content/model/feed/Advertisement";
import { ArticleblockMapper } from "@/content/model/feed/ArticleblockMapper";
import { googleAdvertisementItemMapper } from "@/content/model/feed/advertisementMappers";
import { MarketApiKeys } from "@/content/model/issue/MarketApiKeys";
import { getStockProgression } from "@/content/model/issue/StockProgression";
import { getUniqueArrayBy } from "@/core/mapping/getUniqueArrayBy";
import { Mapper } from "@/core/mapping/Mapper";
import { type Json, optional } from "@/core/mapping/optional";
import { toFigure } from "@/core/mapping/toFigure";
import { toText } from "@/core/mapping/toText";
import { MarketArticleMapper } from "@/portfolio/model/MarketArticleMapper";
import { yieldFlags } from "@/portfolio/model/marketPercentage";
import { PortfolioApiKeys } from "@/portfolio/model/PortfolioApiKeys";
import type { IssueValue } from "./IssueValue";
import { MarketConfigItemMapper } from "./MarketConfigMapper";
import type { MarketFeedItem, MarketPersonalFeed } from "./MarketFeedItem";
import { MarketItemType } from "./MarketItemType";

const { PersonalFeed: feedKeys, IssueValue: valueKeys } = MarketApiKeys;
const { Portfolio: portfolioKeys, PortfolioPerformance: performanceKeys } = PortfolioApiKeys;

/**
 * The index at which the market feed has its first article. If the entry at that index is empty,
 * the feed is treated as having no articles.
 */
const FIRST_ARTICLE_POSITION = 3;

const MarketWatchlistMapper = new Mapper<IssueValue>("MarketWatchlistMapper", (json, view) => {
  const urn = toText(json[valueKeys.urn]);
  if (!urn) return undefined;
  return {
    urn,
    currency: json[valueKeys.currency],
    dayChangePercentage: toFigure(json[valueKeys.dayChangePercentage]),
    lastPrice: toFigure(json[valueKeys.lastPrice]),
    fullName: { _default: json[valueKeys.name] },
    ticker: "",
    dayChangePercentageIncrease: view[valueKeys.up],
    updatedOn: "",
    progression: getStockProgression(toFigure(json[valueKeys.dayChangePercentage])),
  };
});

/**
 * Pairs each JSON key with a type of feed entry. The first key that has a value in an entry decides
 * its type.
 */
const KINDS = [
  [feedKeys.advertisement, MarketItemType.ADVERTISEMENT],
  [feedKeys.article, MarketItemType.ARTICLE],
  [feedKeys.blog, MarketItemType.BLOG],
  [feedKeys.portfolio, MarketItemType.PORTFOLIO],
  [feedKeys.investorArticleBlock, MarketItemType.INVESTOR_ARTICLE_BLOCK],
  [feedKeys.watchlist, MarketItemType.WATCHLIST],
  [feedKeys.marketConfig, MarketItemType.TICKERS],
  [feedKeys.carousel, MarketItemType.CAROUSEL],
] as const;

const selectMarketTypes = (entry: Json): MarketItemType | undefined =>
  KINDS.find(([key]) => entry[key])?.[1];

type Mapped = Omit<MarketFeedItem, "position" | "type"> & {
  articles?: MarketPersonalFeed["articles"];
};

/** One mapping function per type of feed entry. A function returns undefined to drop the entry. */
const payloads: Record<MarketItemType, (entry: Json) => Mapped | undefined> = {
  [MarketItemType.ADVERTISEMENT](entry) {
    const advertisement = googleAdvertisementItemMapper.map(entry[feedKeys.advertisement]);
    return advertisement?.type === AdvertisementTypes.GOOGLE ? { advertisement } : undefined;
  },
  [MarketItemType.ARTICLE](entry) {
    const article = MarketArticleMapper.map(entry[feedKeys.article]);
    return { article, articles: article && [article] };
  },
  [MarketItemType.BLOG](entry) {
    const blog = entry[feedKeys.blog] as Json;
    const view = optional(blog);
    return {
      blog: {
        urn: blog.urn as string,
        title: toText(blog.title) ?? "",
        headlines: HeadlineMapper.mapArray(view.headLines),
        // An empty `embedded` object is passed because `BlogPostMapper` otherwise skips validating
        // the posts' texts and converting them to plain text.
        posts: BlogPostMapper.mapArray(view.blogsPosts, { embedded: {}, blogArticleUrn: blog.urn }),
      },
    };
  },
  [MarketItemType.PORTFOLIO](entry) {
    return { portfolio: PortfolioSummaryMapper.map(entry[feedKeys.portfolio]) };
  },
  [MarketItemType.INVESTOR_ARTICLE_BLOCK](entry) {
    const block = entry[feedKeys.investorArticleBlock];
    const mapped = ArticleblockMapper.map(block, true, { isInvestor: true });
    return mapped && { investorArticleBlock: mapped.articleBlock, articles: mapped.articles };
  },
  [MarketItemType.WATCHLIST]: (entry) => ({
    watchlistItems: MarketWatchlistMapper.mapArray(entry[feedKeys.watchlist]),
  }),
  [MarketItemType.TICKERS]: (entry) => ({
    marketConfig: MarketConfigItemMapper.mapArray((entry[feedKeys.marketConfig] as Json).items),
  }),
  [MarketItemType.CAROUSEL](entry) {
    const mapped = ArticleblockMapper.map(entry[feedKeys.carousel]);
    return { carousel: mapped?.articleBlock, articles: mapped?.articles };
  },
  [MarketItemType.NO_ARTICLES]: () => ({}),
};

/** Maps a portfolio whose performance figures are top-level fields of the JSON. */
const PortfolioSummaryMapper = new Mapper<NonNullable<MarketFeedItem["portfolio"]>>(
  "PortfolioSummaryMapper",
  (json) => ({
    urn: json[portfolioKeys.urn],
    isDefault: json[portfolioKeys.isDefault],
    name: toText(json[portfolioKeys.name]) ?? "",
    performance: {
      currentValue: toFigure(json[performanceKeys.currentValue]),
      yieldValue: toFigure(json[performanceKeys.yieldValue]),
      yieldPercentage: toFigure(json[performanceKeys.yieldPercentage]),
      ...yieldFlags(toFigure(json[performanceKeys.yieldPercentage])),
    },
  }),
  true,
);

/** Maps the reader's personalised market overview. */
export const MarketPersonalFeedMapper = new Mapper<MarketPersonalFeed>(
  "MarketPersonalFeedMapper",
  (json) => {
    const marketPersonalFeed: MarketFeedItem[] = [];
    const articles: MarketPersonalFeed["articles"] = [];
    // Entries have no id, so one that comes twice is recognised by its content.
    const entries = (json[feedKeys.feed] as Json[]).map(
      (entry) => [JSON.stringify(entry), entry] as const,
    );
    for (const entry of new Map(entries).values()) {
      const position = entry[feedKeys.position] as number;
      const isEmptyFirst = position === FIRST_ARTICLE_POSITION;
      const type =
        selectMarketTypes(entry) ?? (isEmptyFirst ? MarketItemType.NO_ARTICLES : undefined);
      const mapped = type && payloads[type](entry);
      if (!mapped) continue;
      const { articles: brought = [], ...payload } = mapped;
      articles.push(...brought);
      marketPersonalFeed.push({ position, type, ...payload });
    }
    return { marketPersonalFeed, articles: getUniqueArrayBy(articles, "urn") };
  },
);
