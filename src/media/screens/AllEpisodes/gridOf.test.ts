import { gridOf } from "./gridOf";

test.each([
  [320, false, 136, 2],
  [375, false, 163.5, 2],
  [450, false, 200, 2],
  [1024, true, 200, 4],
])("a window of %d (tablet: %p) has tiles of %d, %d in a row", (width, isTablet, tile, columns) => {
  expect(gridOf(width, isTablet)).toEqual({ tile, columns });
});
