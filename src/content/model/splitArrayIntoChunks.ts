/**
 * Cuts a list into consecutive pieces of `size`, which must be positive: five items by 2 give
 * lengths 2, 2 and 1.
 */
export function splitArrayIntoChunks<Item>(list: readonly Item[], size: number): Item[][] {
  const count = Math.ceil(list.length / size);
  return Array.from({ length: count }, (_, index) => list.slice(index * size, (index + 1) * size));
}
