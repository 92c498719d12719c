import type { Fund } from "@/content/model/issue/Fund";
import {
  actionSectorFundsAdd,
  actionStockFundsAdd,
  FUNDS_INITIAL_STATE,
  fundsReducer,
  mapFundsToItem,
} from "./funds";

const fund = (issueId: string, name = issueId): Fund => ({ issueId, name });

test("a repeated fund is stored once, at its first position with its latest data", () => {
  const before = { fundsList: [fund("A"), fund("B")], items: {} };
  const sector = { sector: "energie", items: [fund("B", "new"), fund("D")] };
  const state = fundsReducer(
    before,
    actionSectorFundsAdd({ partnerFunds: [fund("C")], funds: sector }, "article"),
  );
  expect(state.fundsList).toEqual([fund("A"), fund("B", "new"), fund("C"), fund("D")]);
  expect(state.items.article).toEqual({
    sectorFunds: { sector: "energie", funds: ["B", "D"] },
    stockFunds: { ticker: "", funds: [] },
    partnerFunds: ["C"],
  });
});

test("the stock response sets the stock funds and replaces the partner funds", () => {
  const stock = { partnerFunds: [fund("P")], funds: { ticker: "VELD", items: [fund("S")] } };
  const sector = { partnerFunds: [fund("Q")], funds: { items: [fund("A")] } };
  const state = [actionSectorFundsAdd(sector, "a"), actionStockFundsAdd(stock, "a")].reduce(
    fundsReducer,
    FUNDS_INITIAL_STATE,
  );
  expect(mapFundsToItem(state.fundsList, state.items.a)).toEqual({
    partnerFunds: [fund("P")],
    sectorFunds: { sector: "", funds: [fund("A")] },
    stockFunds: { ticker: "VELD", funds: [fund("S")] },
  });
  expect(mapFundsToItem(state.fundsList, undefined)).toBeUndefined();
});
