import { readNumber } from "./readNumber";

const comma = { decimal: ",", grouping: "." };

test.each([
  ["12.5", { text: "12,5", value: 12.5 }],
  ["1.234.567", { text: "1234.567", value: 1234567 }],
  ["12a3", { text: "123", value: 123 }],
  ["", { text: "", value: 0 }],
  ["1,2,3", undefined],
  ["-", undefined],
])("%j", (typed, read) => expect(readNumber(typed, comma)).toEqual(read));
