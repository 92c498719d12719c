import { placeRecommended } from "./placeRecommended";

const block = (id: number | string) => ({ urn: `urn:articleblock:${id}`, newsItems: [] });
const recommended = { urn: "RECOMMENDED_URN", newsItems: [] };

test.each([
  [[2, 5], 1],
  [[1, 2], 2],
  [[1, 3], 1],
  [[2, 1], 1],
  [[5, 2], 2],
  [[5, 6], 0],
  [["none"], 0],
  [[], 0],
])("among the blocks %j the recommended news is inserted at index %i", (ids, place) => {
  const blocks = placeRecommended(ids.map(block), recommended);
  expect(blocks.indexOf(recommended)).toBe(place);
  expect(blocks).toHaveLength(ids.length + 1);
});
