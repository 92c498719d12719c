export type Fund = {
  issueId: string | number;
  name: string;
  /** The return over one year in percent. */
  percent?: number;
  /** The first path is the fund's page on the brand's website. */
  paths?: { path: string }[];
  /** A partner fund is an advertisement. */
  sponsored?: boolean;
  sector?: unknown;
};

/** The funds of one article or issue, as the funds block renders them. */
export type FundsBlock = {
  partnerFunds: Fund[];
  sectorFunds: { sector?: string; funds: Fund[] };
  stockFunds: { ticker?: string; funds: Fund[] };
};

/** A funds response lists the funds of a sector, or the funds that hold one issue. */
export type FundsAnswer = {
  partnerFunds: Fund[];
  funds: { items: Fund[]; sector?: string; ticker?: string };
};
