import { getStockProgression, StockProgression } from "../../markets/model/StockProgression";

export const isMarketPercentageIncrease = (percentage?: number): boolean =>
  getStockProgression(percentage) === StockProgression.INCREASE;

export const isMarketPercentageDecrease = (percentage?: number): boolean =>
  getStockProgression(percentage) === StockProgression.DECREASE;
