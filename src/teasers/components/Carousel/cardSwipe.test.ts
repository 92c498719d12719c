import { decidePages, targetOffset } from "./cardSwipe";

// The dimensions of a carousel with five article cards on a phone.
const medium = { last: 4, cardWidth: 284, spacing: 16, width: 390 };

test.each([
  ["a short drag keeps the card, however fast", 1, -50, -2000, []],
  ["a slow drag under a quarter card keeps the card", 1, -60, -400, []],
  ["a flick moves to the next card", 1, -60, -600, [2]],
  ["a drag over a quarter card moves to the next card", 1, -80, -10, [2]],
  ["a drag to the right moves to the previous card", 1, 80, 10, [0]],
  ["a drag stops at the last card", 4, -200, -900, []],
  ["a drag stops at the first card", 0, 200, 900, []],
  ["a drag back that ends in a flick forward goes there and back", 1, 80, -600, [2, 1]],
])("%s", (_name, index, translation, velocity, pages) => {
  expect(decidePages(index, medium, translation, velocity)).toEqual(pages);
});

test("the carousel snaps to each card and stops with the last card at the edge", () => {
  expect([0, 1, 2, 3, 4].map((index) => targetOffset(index, medium))).toEqual([
    -0, -300, -600, -900, -1126,
  ]);
  // When all cards fit, the carousel does not move.
  expect(targetOffset(1, { ...medium, last: 1, width: 1024 })).toBe(0);
});
