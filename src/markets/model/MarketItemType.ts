/** The kinds of entry on the market overview. */
export enum MarketItemType {
  ARTICLE = "article",
  ADVERTISEMENT = "advertisement",
  BLOG = "blog",
  PORTFOLIO = "portfolio",
  INVESTOR_ARTICLE_BLOCK = "investorArticleBlock",
  WATCHLIST = "watchListItems",
  TICKERS = "marketConfig",
  NO_ARTICLES = "noArticles",
  CAROUSEL = "carousel",
}
