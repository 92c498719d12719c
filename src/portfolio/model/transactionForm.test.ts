import { moveToDay, toPrice, transactionRules } from "./transactionForm";

test.each([0.01, 12.3, 99.99, 1e9])("%p is a price", (price) =>
  expect(transactionRules.price(price)).toBeUndefined(),
);
test.each([undefined, Number.NaN, 0, -1, 0.009, 12.345, 1e21, 2 ** 53])("%p is no price", (price) =>
  expect(transactionRules.price(price)).toBeTruthy(),
);
test.each([undefined, Number.NaN, 0, 2.5, 2 ** 53])("%p is no number of shares", (quantity) =>
  expect(transactionRules.quantity(quantity)).toBeTruthy(),
);

test("a market price is rounded to a valid form value", () =>
  expect(transactionRules.price(toPrice(12.3456))).toBeUndefined());

test("a transaction moves to another day at its own time, and never to later today", () => {
  const now = new Date(2026, 4, 20, 11);
  const time = new Date(2026, 4, 18, 15, 30);
  expect(moveToDay(time, new Date(2026, 2, 29), now)).toEqual(new Date(2026, 2, 29, 15, 30));
  expect(moveToDay(time, new Date(2026, 4, 20), now)).toEqual(now);
  expect(moveToDay(time, new Date(2027, 0, 1), now)).toEqual(new Date(2027, 0, 1, 15, 30));
});
