/** The kinds of instrument that a reader can follow. */
export const InstrumentType = {
  AAN: "AAN",
  IND: "IND",
  BEL: "BEL",
} as const;
