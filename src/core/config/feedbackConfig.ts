import { isBeta } from "./buildConfig";

const PRODUCTION = {
  /** The minimum number of articles or stock pages viewed in the usage session. */
  articlesOrStocksViewed: 5,
  articleOrStocksReadHalfway: 2,
  /** The minimum session length in minutes. */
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
