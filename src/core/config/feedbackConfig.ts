import { isBeta } from "./buildConfig";

const PRODUCTION = {
  /** Articles or stock pages viewed since the usage period began, at least. */
  articlesOrStocksViewed: 5,
  articleOrStocksReadHalfway: 2,
  /** Minutes. */
  sessionDuration: 5,
  broughtFromBackground: 10,
  /** Days before the prompt may show again after each kind of answer. */
  askAgainAfterClose: 90,
  askAgainAfterNegative: 365,
  askAgainAfterLater: 2,
};

const BETA: typeof PRODUCTION = {
  articlesOrStocksViewed: 2,
  articleOrStocksReadHalfway: 0,
  sessionDuration: 0.1,
  broughtFromBackground: 1,
  askAgainAfterClose: 0,
  askAgainAfterNegative: 0,
  askAgainAfterLater: 0,
};

export const FeedbackConfig = isBeta() ? BETA : PRODUCTION;
