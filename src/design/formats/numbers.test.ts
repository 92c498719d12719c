const mockSettings = { decimal: ",", grouping: "." };
jest.mock("@/platform/system/device/numberSettings", () => ({
  readNumberSettings: () => mockSettings,
}));

import {
  euro,
  formatThousands,
  numberString,
  numberStringPercentage,
  parseJson,
  signedNumberString,
  signedNumberStringPercentage,
  signedValuta,
  valuta,
  valutaToNumber,
} from "./numbers";

test.each<[string, string]>([
  [formatThousands(-123), "-123"],
  [formatThousands(12), "12"],
  [formatThousands("-1234567"), "-1.234.567"],
  [formatThousands(), ""],
  [numberString(1234567.891), "1.234.567,89"],
  [numberString(-1234.5), "-1.234,50"],
  [numberString(-123456.7), "-123.456,70"],
  [numberString(0), "0,00"],
  [numberString(1e21), "-"],
  [numberString(0, true), "0"],
  [numberString("12"), "-"],
  [numberString(Number.NaN), "-"],
  [numberString(0.125), "0,13"],
  [numberString(-0.125), "-0,13"],
  [numberString(-0.001), "-0,00"],
  [numberString(1.005), "1,00"],
  [numberStringPercentage(1.5), "1,50%"],
  [signedNumberStringPercentage(1.5), "+1,50%"],
  [signedNumberStringPercentage(-1.5), "-1,50%"],
  [numberStringPercentage(undefined), "-"],
  [numberStringPercentage(undefined, false, true), "0,00%"],
  [numberStringPercentage(undefined, true, true), "0%"],
  [signedNumberString(2.5), "+2,50"],
  [signedNumberString(-2.5), "-2,50"],
  [signedNumberString(0), "0,00"],
  [signedNumberString(undefined), "0,00"],
  [valuta(1234.5, "eur"), "€ 1.234,50"],
  [valuta(12, "GBX"), "12,00 GBX"],
  [valuta(12, "chf"), "12,00 chf"],
  [valuta(12), "12,00"],
  [valuta(undefined, "USD"), "$ 0,00"],
  [valuta("x", "EUR"), "€ -"],
  [signedValuta(3, "EUR"), "€ +3,00"],
  [signedValuta(-3, "USD"), "$ -3,00"],
  [signedValuta(undefined, "EUR"), "€ 0,00"],
  [euro(-2, false, true), "€ -2,00"],
])("%s", (given, expected) => expect(given).toBe(expected));

test("digit groups stay apart when the locale uses a space that the fonts lack", () => {
  jest.isolateModules(() => {
    mockSettings.grouping = "\u202f";
    const { numberString: french } = require("./numbers") as typeof import("./numbers");
    expect(french(1234567.891)).toBe("1\u00a0234\u00a0567,89");
  });
});

test("a hidden amount shows its sign at most", () => {
  const lengths = new Set<number>();
  for (let i = 0; i < 200; i++) {
    expect(numberString(12.5, false, true)).toMatch(/^•{4,7}$/);
    expect(signedNumberString(2.5, false, true)).toMatch(/^\+•{4,7}$/);
    expect(signedNumberString(-2.5, false, true)).toMatch(/^-•{4,7}$/);
    expect(signedNumberString(0, false, true)).toMatch(/^•{4,7}$/);
    lengths.add(valuta(1, "EUR", true).length);
  }
  expect(lengths.size).toBe(4);
});

test.each<[string, number]>([
  ["€ 1.234,56", 1234.56],
  ["", 0],
  ["abc", 0],
  ["1-2", Number.NaN],
  ["-,5", -0.5],
  ["1,2,3", Number.NaN],
  [",", Number.NaN],
])("the amount in %j is %p", (text, amount) => expect(valutaToNumber(text)).toBe(amount));

test("text that is no JSON gives null", () => {
  expect(parseJson('{"a":1}')).toEqual({ a: 1 });
  expect(parseJson("{")).toBeNull();
});
