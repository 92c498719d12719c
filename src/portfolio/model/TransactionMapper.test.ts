import type { Portfolio } from "./Portfolio";
import { comparePortfolios, PortfolioListMapper } from "./portfolioList";
import { isHistoryTransaction } from "./Transaction";
import { HistoryTransactionMapper, TransactionMapper } from "./TransactionMapper";

beforeEach(() => {
  jest.spyOn(console, "log").mockImplementation();
});

const time = "2026-03-01T10:00:00+01:00";

test("a history entry keeps its figures as sent, and one without a date or with an odd figure is dropped", () => {
  const line = { urn: "t", createdOn: time, type: 4, amount: 0.1, price: 12.3456, total: null };
  const odd = { ...line, urn: "v", amount: "13" };
  const lines = HistoryTransactionMapper.mapArray([line, { urn: "u" }, odd, null]);
  expect(lines).toEqual([{ ...line, total: undefined, createdOn: "2026-03-01T09:00:00.000Z" }]);
  expect(lines?.every(isHistoryTransaction)).toBe(true);
});

test.each([
  [{}, {}],
  [{ type: 0, currency: "", note: "", currentValue: null, yield: null, issue: null }, {}],
  [
    { type: 2, currency: "USD", yield: 0, issue: { urn: "i", currency: "", fullName: { a: "A" } } },
    { type: 2, currency: "USD", yield: 0, issue: { urn: "i", fullName: { a: "A" } } },
  ],
])("a transaction leaves out empty fields: %j", (json, expected) => {
  const mapped = TransactionMapper.map({ urn: "t", transactionOn: time, ...json });
  const fixed = { urn: "t", type: 1, transactionOn: "2026-03-01T09:00:00.000Z" };
  expect(mapped).toEqual({ ...fixed, ...expected });
  expect(mapped && isHistoryTransaction(mapped)).toBe(false);
});

test("the default portfolio leads, the others follow by name", () => {
  const list = [["b"], ["Zee", true], ["É"], ["a", false]].map(
    ([name, isDefault]) => ({ name, isDefault }) as Portfolio,
  );
  expect(list.sort(comparePortfolios).map(({ name }) => name)).toEqual(["Zee", "a", "b", "É"]);
});

test("a response without a list is not treated as an empty list", () => {
  expect(PortfolioListMapper.map({ portfolios: [] })).toEqual({ portfolios: [] });
  expect(() => PortfolioListMapper.map({})).toThrow();
});
