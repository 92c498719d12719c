import { issueOf, type ListedIssue } from "./marketIssues.ts";

const SECOND = 1000;
const DAY = 24 * 60 * 60 * SECOND;
/** In the simulated stock market, a day begins at midnight UTC and closes at 16:00. */
const CLOSE = 16 * 60 * 60 * SECOND;
const FINEST_WAVE = 8 * SECOND;
const WAVES = 24;
/**
 * The minimum volatility of the simulated prices. It is large enough that most quotes visibly
 * change between two refreshes.
 */
const LEAST_MOVE = 0.0003;
const DAILY_MOVE = { share: 0.012, fund: 0.004, option: 0.05, index: 0.006, other: 0.007 };

export type ChartPeriod = "today" | "1w" | "1m" | "3m" | "6m" | "1y" | "5y";

const DAYS: Record<Exclude<ChartPeriod, "today">, number> = {
  "1w": 7,
  "1m": 30,
  "3m": 91,
  "6m": 182,
  "1y": 365,
  "5y": 1826,
};
const CHART_POINTS = 240;

export interface PricePoint {
  time: number;
  price: number;
}

/** Returns a pseudo-random number between -1 and 1 that depends only on the arguments. */
function noise(seed: number, wave: number, step: number): number {
  let hash = Math.imul(seed ^ 0x9e3779b9, 0x85ebca6b) ^ Math.imul(wave + 1, 0xc2b2ae35);
  hash = Math.imul(hash ^ step ^ (hash >>> 15), 0x27d4eb2f);
  hash = Math.imul(hash ^ (hash >>> 13), 0x165667b1);
  return ((hash ^ (hash >>> 16)) >>> 0) / 2 ** 31 - 1;
}

/**
 * Returns a security's simulated price at any time. The price is a sum of noise waves with periods
 * from seconds to years, which looks like a random walk but needs no stored history.
 */
export function priceAt(issue: ListedIssue, time: number): number {
  if (issue.pinned) return issue.pinned.last;
  let logarithm = 0;
  for (let wave = 0; wave < WAVES; wave += 1) {
    const length = FINEST_WAVE * 2 ** wave;
    const place = time / length + (noise(issue.id, wave, -1) + 1);
    const step = Math.floor(place);
    const from = noise(issue.id, wave, step);
    const to = noise(issue.id, wave, step + 1);
    const height = DAILY_MOVE[issue.kind] * Math.sqrt((0.67 * length) / DAY);
    logarithm += Math.max(height, LEAST_MOVE) * (from + (to - from) * (place - step));
  }
  return round(issue.price * Math.exp(logarithm), issue.price < 2 ? 4 : 2);
}

/**
 * Returns the price at a time before today. A share whose news came out before today's opening has
 * jumped since then.
 */
const earlierPrice = (issue: ListedIssue, time: number) =>
  round(priceAt(issue, time) / (1 + (issue.openingJump ?? 0)), issue.price < 2 ? 4 : 2);

/** Adding 0 turns a rounded -0 into 0. */
export const round = (value: number, decimals = 2) => Number(value.toFixed(decimals)) + 0;

const dayStart = (now: number) => now - (now % DAY);

const previousClose = (now: number) => dayStart(now) - DAY + CLOSE;

interface Quote {
  lastPrice: number;
  previousPrice: number;
  dayChangePercentage?: number;
}

export function quoteOf(issue: ListedIssue, now: number): Quote {
  const lastPrice = priceAt(issue, now);
  if (issue.pinned) {
    const { dayChangePercentage } = issue.pinned;
    const previousPrice = round(lastPrice / (1 + (dayChangePercentage ?? 0) / 100), 4);
    return { lastPrice, previousPrice, dayChangePercentage };
  }
  const previousPrice = earlierPrice(issue, previousClose(now));
  const dayChangePercentage = round((lastPrice / previousPrice - 1) * 100);
  return { lastPrice, previousPrice, dayChangePercentage };
}

/**
 * Returns a chart's data points: a price per minute for today, closing prices for longer periods.
 */
export function priceSeries(
  issueId: number,
  period: ChartPeriod,
  now: number = Date.now(),
): PricePoint[] {
  const issue = issueOf(issueId);
  if (!issue) return [];
  if (period !== "today") return dailyCloses(issue, DAYS[period], now);
  const start = dayStart(now);
  return Array.from({ length: CHART_POINTS + 1 }, (_, index) => {
    const time = start + ((now - start) * index) / CHART_POINTS;
    return { time, price: priceAt(issue, time) };
  });
}

function dailyCloses(issue: ListedIssue, days: number, now: number): PricePoint[] {
  const closes = Array.from({ length: days }, (_, index) => {
    const time = previousClose(now) - (days - 1 - index) * DAY;
    return { time, price: earlierPrice(issue, time) };
  });
  return [...closes, { time: now, price: priceAt(issue, now) }];
}

/** Returns the number of shares traded today, which grows during the day. */
export function volumeOf(issue: ListedIssue, now: number): number {
  const perDay = 40_000 * (2 + noise(issue.id, 99, 0)) ** 3;
  return Math.round((perDay * (now - dayStart(now))) / DAY);
}
