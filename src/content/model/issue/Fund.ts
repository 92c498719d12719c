export type Fund = {
  issueId: string | number;
  name: string;
  /** The investment fund's return over one year, in percent. */
  percent?: number;
  /** The first entry of `paths` is the URL path of the fund's page on the brand's website. */
  paths?: { path: string }[];
  /** Whether the fund is listed as a paid advertisement. */
  sponsored?: boolean;
  sector?: unknown;
};

/** The investment funds that are listed with an article or a security. */
export type FundsBlock = {
  partnerFunds: Fund[];
  sectorFunds: { sector?: string; funds: Fund[] };
  stockFunds: { ticker?: string; funds: Fund[] };
};

/** A funds response lists the funds of a sector, or the funds that hold one security. */
export type FundsAnswer = {
  partnerFunds: Fund[];
  funds: { items: Fund[]; sector?: string; ticker?: string };
};
