import { getStockProgression, StockProgression } from "@/content/model/issue/StockProgression";

const isMarketPercentageIncrease = (percentage?: number): boolean =>
  getStockProgression(percentage) === StockProgression.INCREASE;

const isMarketPercentageDecrease = (percentage?: number): boolean =>
  getStockProgression(percentage) === StockProgression.DECREASE;

export const yieldFlags = (percentage?: number) => ({
  isYieldIncrease: isMarketPercentageIncrease(percentage),
  isYieldDecrease: isMarketPercentageDecrease(percentage),
});

export const previousCloseFlags = (percentage?: number) => ({
  isPreviousCloseIncrease: isMarketPercentageIncrease(percentage),
  isPreviousCloseDecrease: isMarketPercentageDecrease(percentage),
});
