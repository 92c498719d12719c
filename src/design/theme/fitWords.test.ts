import { fitLine, fitWords, LetterWidth } from "./fitWords";

const TITLE = { fontSize: 30, lineHeight: 32 };

test.each([
  // A word may break at its soft hyphens, so only the longest part between them must fit.
  ["Architectuurtentoonstelling", 300, undefined],
  ["Architectuurtentoonstelling", 200, { fontSize: 27, lineHeight: 29 }],
  ["Noordoostelijk licht", 200, { fontSize: 23, lineHeight: 25 }],
  ["Een huis van niets", 200, undefined],
  [undefined, 200, undefined],
])("the size of the title %s in a column of %d points", (title, room, expected) => {
  const size = fitWords(title, TITLE, room, LetterWidth.regular);
  expect(size && { ...size, fontSize: Math.round(Number(size.fontSize)) }).toEqual(expected);
});

test("a text that must stay on one line is measured with its spaces", () => {
  expect(fitLine("Een huis", { fontSize: 10 }, 40, 0.5)).toBeUndefined();
  expect(fitLine("Een huis", { fontSize: 10 }, 20, 0.5)).toEqual({ fontSize: 5 });
});
