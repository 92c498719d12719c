import type { Article } from "@/content/model/article/Article";
import type { BlogArticle } from "@/content/model/article/BlogArticle";
import type { FeedAdvertisement } from "@/content/model/feed/Advertisement";
import type { ArticleBlock } from "@/content/model/feed/NewsItem";
import type { MarketArticle } from "@/portfolio/model/MarketArticle";
import type { Portfolio } from "@/portfolio/model/Portfolio";
import type { IssueValue } from "./IssueValue";
import type { MarketItem } from "./MarketConfigMapper";
import type { MarketItemType } from "./MarketItemType";

/** The fields of a live blog that the market overview shows. */
export type MarketBlog = Pick<BlogArticle, "urn" | "title" | "headlines" | "posts">;

/** One entry of the market overview. Its `type` says which of the optional fields is set. */
export type MarketFeedItem = {
  position: number;
  type: MarketItemType;
  advertisement?: FeedAdvertisement;
  article?: MarketArticle;
  blog?: MarketBlog;
  portfolio?: Pick<Portfolio, "urn" | "name" | "isDefault" | "performance">;
  investorArticleBlock?: ArticleBlock;
  watchlistItems?: IssueValue[];
  marketConfig?: MarketItem[];
  carousel?: ArticleBlock;
};

export type MarketPersonalFeed = {
  marketPersonalFeed: MarketFeedItem[];
  /** All articles that can be opened from the market feed, in feed order. */
  articles: (MarketArticle | Article)[];
};
