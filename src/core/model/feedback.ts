import { isBeta } from "../config/buildConfig";
import { FeedbackConfig } from "../config/feedbackConfig";

const MINUTE = 60 * 1000;
const DAY = 24 * 60 * MINUTE;

type Usage = {
  startSession?: string;
  articleStocksViewed: number;
  readArticleStockHalfway: number;
  broughtAppFromBackground: number;
};

/** The dates on which the reader last gave each answer to the feedback prompt. */
type Answers = { NO?: string; LATER?: string; CLOSE?: string };

/** Whether the app has been used enough to ask the reader how they like it. */
export function isUsedEnough(usage: Usage, now: number): boolean {
  const minutes = usage.startSession
    ? Math.trunc((now - Date.parse(usage.startSession)) / MINUTE)
    : 0;
  return (
    usage.articleStocksViewed >= FeedbackConfig.articlesOrStocksViewed &&
    usage.readArticleStockHalfway >= FeedbackConfig.articleOrStocksReadHalfway &&
    minutes >= FeedbackConfig.sessionDuration &&
    usage.broughtAppFromBackground >= FeedbackConfig.broughtFromBackground
  );
}

/**
 * Returns whether the feedback prompt may show again. Each kind of answer has its own waiting
 * period, and one expired period is enough, even if the reader gave another answer more recently.
 */
export function mayAskAgain(answers: Answers | undefined, now: number): boolean {
  if (isBeta() || !answers) return true;
  const isOlder = (answer: string | undefined, days: number) =>
    answer !== undefined && Math.trunc((now - Date.parse(answer)) / DAY) >= days;
  return (
    isOlder(answers.CLOSE, FeedbackConfig.askAgainAfterClose) ||
    isOlder(answers.NO, FeedbackConfig.askAgainAfterNegative) ||
    isOlder(answers.LATER, FeedbackConfig.askAgainAfterLater)
  );
}
