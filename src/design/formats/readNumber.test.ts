import { readNumber, type TypedNumber } from "./readNumber";

const comma = { decimal: "," };

test.each([
  ["12.5", "12,5", 12.5],
  ["1.250", "1.250", 1250],
  ["0.250", "0,250", 0.25],
  ["01.250", "1.250", 1250],
  [".250", ",250", 0.25],
  ["1.2505", "1,2505", 1.2505],
  ["1.234.567", "1234.567", 1234567],
  ["€ 1.234,50", "1234,50", 1234.5],
  ["1 250,5", "1250,5", 1250.5],
  ["12a3", "123", 123],
  ["", "", 0],
  ["1,2,3", "1,2,3", Number.NaN],
  ["1,234.5", "1,234.5", Number.NaN],
  ["-", "-", Number.NaN],
])("%j shows %j and is %p", (typed, text, value) =>
  expect(readNumber(typed, comma)).toMatchObject({ text, value }),
);

test.each([
  ["1.250", ["1", "1,", "1,2", "1,25", "1.250"], 1250],
  ["1.2505", ["1", "1,", "1,2", "1,25", "1.250", "1,2505"], 1.2505],
  ["1,250", ["1", "1,", "1,2", "1,25", "1,250"], 1.25],
  ["1.234.567", expect.anything(), 1234567],
  ["12.500,75", expect.anything(), 12500.75],
])("%s, key by key, shows each time what it means", (keys, texts, value) => {
  const shown: TypedNumber[] = [];
  for (const key of keys) {
    const before = shown.at(-1);
    shown.push(readNumber(`${before?.text ?? ""}${key}`, comma, before?.isPoint));
  }
  expect(shown.map(({ text }) => text)).toEqual(texts);
  expect(shown.at(-1)?.value).toBe(value);
});

test("with a decimal point, the comma is the one to be understood", () => {
  const read = (typed: string) => readNumber(typed, { decimal: "." }).value;
  expect(["1.250", "1,250", "12,5"].map(read)).toEqual([1.25, 1250, 12.5]);
});
