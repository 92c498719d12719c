/**
 * Returns a unique React key for each item, even when the server repeats or omits an id. With
 * duplicate keys, React would leave stale rows on the screen.
 */
export function uniqueKeys<T>(items: ArrayLike<T>, idOf: (item: T) => string): string[] {
  const counts = new Map<string, number>();
  return Array.from(items, (item) => {
    const id = String(idOf(item));
    const count = (counts.get(id) ?? 0) + 1;
    counts.set(id, count);
    return `${count} ${id}`;
  });
}
