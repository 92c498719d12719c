/**
 * Removes duplicates by `key`. The last duplicate is kept, at the array index of the first. Items
 * without a value for `key` are all kept.
 */
export function getUniqueArrayBy<Item>(list: readonly Item[], key: keyof Item): Item[] {
  return [...new Map(list.map((item) => [item[key] ?? item, item])).values()];
}
