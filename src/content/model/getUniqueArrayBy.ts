/** Removes duplicates by `key`. The last duplicate wins and takes the position of the first. */
export function getUniqueArrayBy<Item>(list: readonly Item[], key: keyof Item): Item[] {
  return [...new Map(list.map((item) => [item[key], item])).values()];
}
