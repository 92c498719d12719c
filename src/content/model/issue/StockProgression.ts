import { MarketConfig } from "@/core/config/marketConfig";

/** The movement of a price. */
export enum StockProgression {
  DECREASE = 0,
  INCREASE = 1,
  NONE = 2,
}

/** Returns the direction of a day change in percent. Up to the boundary, it counts as unchanged. */
export function getStockProgression(dayChange?: number): StockProgression {
  const change = dayChange ?? 0;
  if (change > MarketConfig.percentageBoundary) return StockProgression.INCREASE;
  if (change < -MarketConfig.percentageBoundary) return StockProgression.DECREASE;
  return StockProgression.NONE;
}

/** Returns the direction of an amount. Any amount other than zero counts as a change. */
export function getProgression(amount?: number): StockProgression {
  if (!amount) return StockProgression.NONE;
  return amount > 0 ? StockProgression.INCREASE : StockProgression.DECREASE;
}
