import { isBeta } from "./buildConfig";

const PRODUCTION = {
  /** The feedback prompt requires this many views of articles or stock pages in one session. */
  articlesOrStocksViewed: 5,
  articleOrStocksReadHalfway: 2,
  /** The feedback prompt requires a session of at least this many minutes. */
  sessionDuration: 5,
  broughtFromBackground: 10,
  /**
   * The days before the feedback prompt may show again, for each answer that the reader can give.
   */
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
