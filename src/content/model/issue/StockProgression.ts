import { MarketConfig } from "@/core/config/marketConfig";

/** The direction in which a price has moved. */
export enum StockProgression {
  DECREASE = 0,
  INCREASE = 1,
  NONE = 2,
}

/**
 * Returns whether a price rose or fell. A day change within the configured threshold is neither.
 */
export function getStockProgression(dayChange?: number): StockProgression {
  const change = dayChange ?? 0;
  if (change > MarketConfig.percentageBoundary) return StockProgression.INCREASE;
  if (change < -MarketConfig.percentageBoundary) return StockProgression.DECREASE;
  return StockProgression.NONE;
}

/** Returns whether an amount is a gain or a loss. Only zero counts as unchanged. */
export function getProgression(amount?: number): StockProgression {
  if (!amount) return StockProgression.NONE;
  return amount > 0 ? StockProgression.INCREASE : StockProgression.DECREASE;
}
