/** The movement of a price. */
export enum StockProgression {
  DECREASE = 0,
  INCREASE = 1,
  NONE = 2,
}
