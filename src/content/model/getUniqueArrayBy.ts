/** One item per value of the field: the last one given for it, where the value first stood. */
export function getUniqueArrayBy<Item>(list: readonly Item[], key: keyof Item): Item[] {
  return [...new Map(list.map((item) => [item[key], item])).values()];
}
