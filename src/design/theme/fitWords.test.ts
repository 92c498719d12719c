import { fitLine, fitWords, LetterWidth } from "./fitWords";

const TITLE = { fontSize: 30, lineHeight: 32 };

test.each([
  // A word that is much too long breaks at its soft hyphens, so only the longest part must fit.
  ["Architectuurtentoonstelling", 300, undefined],
  ["Architectuurtentoonstelling", 200, { fontSize: 27, lineHeight: 29 }],
  ["Dividenduitkeringen", 300, { fontSize: 25, lineHeight: 27 }],
  ["Noordoostelijk licht", 200, { fontSize: 23, lineHeight: 25 }],
  ["Een huis van niets", 200, undefined],
  ["Brussel-Halle-Vilvoorde kiest", 200, undefined],
  ["De jaren 2020-2021", 150, { fontSize: 27, lineHeight: 29 }],
  [undefined, 200, undefined],
])("the size of the title %s in a column of %d points", (title, room, expected) => {
  const { fontSize, lineHeight } = fitWords(title, TITLE, room, LetterWidth.regular);
  expect(fontSize && { fontSize: Math.round(fontSize), lineHeight }).toEqual(expected);
});

test("a text that must stay on one line is measured with its spaces", () => {
  expect(fitLine("Een huis", { fontSize: 10 }, 40, 0.5)).toBeUndefined();
  expect(fitLine("Een huis", { fontSize: 10 }, 20, 0.5)).toEqual({ fontSize: 5 });
});
