/**
 * Returns a React key for each item, also where the services repeat or omit an id. React never
 * unmounts one of two siblings that share a key.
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
