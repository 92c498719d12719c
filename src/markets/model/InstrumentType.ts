/** The kinds of instrument that a reader can follow. */
export const InstrumentType = {
  AAN: "AAN",
  /** The instrument is a stock index. */
  IND: "IND",
  BEL: "BEL",
} as const;
