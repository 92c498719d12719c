import { decidePages, targetOffset } from "./cardSwipe";

// A phone with five article cards.
const medium = { last: 4, cardWidth: 284, spacing: 16, width: 390 };

test.each([
  ["a short drag stays, however fast", 1, -50, -2000, []],
  ["a slow drag short of a quarter card stays", 1, -60, -400, []],
  ["a flick goes on", 1, -60, -600, [2]],
  ["a drag over a quarter card goes on", 1, -80, -10, [2]],
  ["the same the other way goes back", 1, 80, 10, [0]],
  ["after the last card there is none", 4, -200, -900, []],
  ["before the first card there is none", 0, 200, 900, []],
  ["a drag back that ends in a flick forward goes there and back", 1, 80, -600, [2, 1]],
])("%s", (_name, index, translation, velocity, pages) => {
  expect(decidePages(index, medium, translation, velocity)).toEqual(pages);
});

test("the strip rests card by card and ends with the last card at the edge", () => {
  expect([0, 1, 2, 3, 4].map((index) => targetOffset(index, medium))).toEqual([
    -0, -300, -600, -900, -1126,
  ]);
  // All cards fit: nothing moves.
  expect(targetOffset(1, { ...medium, last: 1, width: 1024 })).toBe(0);
});
