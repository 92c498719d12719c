import { getStockProgression, StockProgression } from "@/content/model/issue/StockProgression";

export const isMarketPercentageIncrease = (percentage?: number): boolean =>
  getStockProgression(percentage) === StockProgression.INCREASE;

export const isMarketPercentageDecrease = (percentage?: number): boolean =>
  getStockProgression(percentage) === StockProgression.DECREASE;
