import { coverSizes } from "./coverSizes";

test.each([
  ["phone", 390, 844, false, { main: 324, supplement: 137, archive: 137 }],
  ["upright tablet", 768, 1024, true, { main: 297.2, supplement: 116.6, archive: 138 }],
  ["tablet on its side", 1024, 768, true, { main: 198.13, supplement: 67.07, archive: 202 }],
])("the covers on a %s", (_name, width, height, isTablet, expected) => {
  const sizes = coverSizes(width, height, isTablet);
  expect(sizes.main).toBeCloseTo(expected.main, 1);
  expect(sizes.supplement).toBeCloseTo(expected.supplement, 1);
  expect(sizes.archive).toBe(expected.archive);
});
