import { findChapter, startOfChapter } from "./chapters";

const chapters = ["00:00:00", "00:05:00", "00:12:30"].map((position) => ({ position }));

test.each([
  [0, 0],
  [299.4, 0],
  [300, 1],
  [749.9, 1],
  [750, 2],
  [1200, -1],
])("at %d seconds the current chapter has index %d", (position, place) => {
  expect(findChapter(chapters, position, 1200)).toBe(place);
});

test.each([undefined, "", "a:b:c"])("a chapter at %p begins at the end", (position) => {
  expect(startOfChapter({ position }, 1200)).toBe(1200);
  expect(findChapter([...chapters, { position }], 1199.9, 1200)).toBe(2);
});
