import type { Fund, FundsAnswer, FundsBlock } from "@/content/model/issue/Fund";
import { type Action, createReducer } from "@/core/action";
import { getUniqueArrayBy } from "@/core/mapping/getUniqueArrayBy";

export const ACTION_FUNDS_FETCH = "ACTION_FUNDS_FETCH";
export const ACTION_SECTOR_FUNDS_ADD = "ACTION_SECTOR_FUNDS_ADD";
export const ACTION_STOCK_FUNDS_ADD = "ACTION_STOCK_FUNDS_ADD";

export type FundsFetch = {
  /** The URN of an article. Investment funds related to that article's sector are requested. */
  articleUrn?: string;
  /** The security for which related investment funds are requested. */
  indexUrn?: string;
  /** The article URN that is used as the store key for the fetched funds. */
  keyUrn?: string;
};

export const actionFundsFetch = (
  articleUrn?: string,
  indexUrn?: string,
  keyUrn?: string,
): Action<FundsFetch> => ({
  type: ACTION_FUNDS_FETCH,
  payload: { articleUrn, indexUrn, keyUrn },
});

type SectorFundsAdd = {
  key: string;
  partnerFunds: Fund[];
  funds: { sector?: string; items: Fund[] };
};

export const actionSectorFundsAdd = (data: FundsAnswer, key: string): Action<SectorFundsAdd> => ({
  type: ACTION_SECTOR_FUNDS_ADD,
  payload: {
    key,
    partnerFunds: data.partnerFunds,
    funds: { sector: data.funds.sector, items: data.funds.items },
  },
});

type StockFundsAdd = {
  key: string;
  partnerFunds: Fund[];
  funds: { ticker?: string; items: Fund[] };
};

export const actionStockFundsAdd = (data: FundsAnswer, key: string): Action<StockFundsAdd> => ({
  type: ACTION_STOCK_FUNDS_ADD,
  payload: {
    key,
    partnerFunds: data.partnerFunds,
    funds: { ticker: data.funds.ticker, items: data.funds.items },
  },
});

type FundId = Fund["issueId"];

/** The investment funds related to one article, as ids that refer to the list of all funds. */
type FundsEntry = {
  readonly sectorFunds: { sector: string; funds: FundId[] };
  readonly stockFunds: { ticker: string; funds: FundId[] };
  readonly partnerFunds: FundId[];
};

export type FundsState = {
  readonly fundsList: Fund[];
  readonly items: Readonly<Record<string, FundsEntry>>;
};

export const FUNDS_INITIAL_STATE: FundsState = { fundsList: [], items: {} };

const EMPTY_ENTRY: FundsEntry = {
  sectorFunds: { sector: "", funds: [] },
  stockFunds: { ticker: "", funds: [] },
  partnerFunds: [],
};

export const fundsReducer = createReducer(FUNDS_INITIAL_STATE, {
  [ACTION_SECTOR_FUNDS_ADD]: (state, payload: SectorFundsAdd) =>
    addFunds(state, payload, {
      sectorFunds: { sector: payload.funds.sector || "", funds: idsOf(payload.funds.items) },
    }),
  [ACTION_STOCK_FUNDS_ADD]: (state, payload: StockFundsAdd) =>
    addFunds(state, payload, {
      stockFunds: { ticker: payload.funds.ticker || "", funds: idsOf(payload.funds.items) },
    }),
});

function addFunds(
  state: FundsState,
  { key, partnerFunds, funds }: SectorFundsAdd | StockFundsAdd,
  group: Partial<FundsEntry>,
): FundsState {
  const entry = { ...(state.items[key] ?? EMPTY_ENTRY), ...group };
  return {
    fundsList: getUniqueArrayBy([...state.fundsList, ...partnerFunds, ...funds.items], "issueId"),
    items: { ...state.items, [key]: { ...entry, partnerFunds: idsOf(partnerFunds) } },
  };
}

const idsOf = (funds: Fund[]) => funds.map((fund) => fund.issueId);

type State = { funds: FundsState };

export const selectFunds = (state: State, key: string): FundsEntry | undefined =>
  state.funds.items[key];

export const selectAllFunds = (state: State) => state.funds.fundsList;

/** Resolves the fund ids stored for an article to fund objects, in the order of `fundsList`. */
export function mapFundsToItem(
  fundsList: Fund[],
  entry: FundsEntry | undefined,
): FundsBlock | undefined {
  if (!entry) return undefined;
  const pick = (ids: FundId[]) => fundsList.filter((fund) => ids.includes(fund.issueId));
  return {
    partnerFunds: pick(entry.partnerFunds),
    sectorFunds: { funds: pick(entry.sectorFunds.funds), sector: entry.sectorFunds.sector },
    stockFunds: { funds: pick(entry.stockFunds.funds), ticker: entry.stockFunds.ticker },
  };
}
