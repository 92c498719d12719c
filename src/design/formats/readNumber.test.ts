import { readNumber } from "./readNumber";

const dutch = { decimal: ",", grouping: "." };
const french = { decimal: ",", grouping: "\u00a0" };
const english = { decimal: ".", grouping: "," };
const swiss = { decimal: ".", grouping: "’" };
const DEVICES = [dutch, french, english, swiss];

test.each([
  ["12.5", 12.5],
  ["€ 12,50", 12.5],
  ["12,", 12],
  [",250", 0.25],
  ["0.250", 0.25],
  ["01.250", 1.25],
  ["1234.567", 1234.567],
  ["1.2505", 1.2505],
  ["1.234.567", 1234567],
  ["1,234,567.8", 1234567.8],
  ["€ 1.234,50", 1234.5],
  ["1 250,5", 1250.5],
  ["1’250.5", 1250.5],
  ["12a3", 123],
  ["-,5", -0.5],
  ["", 0],
  ["1.250.50", Number.NaN],
  ["1.2.50", Number.NaN],
  ["12.50,5", Number.NaN],
  ["1234.567,5", Number.NaN],
  ["1.234,567,8", Number.NaN],
  ["1,234.567,890", Number.NaN],
  ["1-2", Number.NaN],
  ["-", Number.NaN],
  [",", Number.NaN],
])("%j is %p in every field and on every device", (text, value) => {
  for (const device of DEVICES)
    for (const kind of ["price", "quantity"] as const)
      expect(readNumber(text, kind, device)).toBe(value);
});

test.each([
  ["1.250", [1250, Number.NaN, 1.25, 1.25]],
  ["1,250", [1.25, 1.25, 1250, Number.NaN]],
])("%j groups in a quantity, and in a price follows the device", (text, prices) => {
  expect(DEVICES.map((device) => readNumber(text, "price", device))).toEqual(prices);
  for (const device of DEVICES) expect(readNumber(text, "quantity", device)).toBe(1250);
});

test("a device's own decimal sign is never ignored", () =>
  expect(readNumber("1٬250٫50", "price", { decimal: "٫", grouping: "٬" })).toBe(1250.5));
