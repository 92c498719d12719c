/** Creates a listener set: `add` returns an unsubscribe function, `tell` calls every listener. */
export function createListeners<Told extends unknown[] = []>() {
  const listeners = new Set<(...told: Told) => void>();
  return {
    add(listener: (...told: Told) => void): () => void {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    tell(...told: Told): void {
      for (const listener of listeners) listener(...told);
    },
  };
}

/** Creates an inbox: it holds what arrives until somebody opens it, and delivers each item once. */
export function createInbox<Item>() {
  const waiting: Item[] = [];
  let listener: ((item: Item) => void) | undefined;
  return {
    put(item: Item): void {
      if (listener) listener(item);
      else waiting.push(item);
    },
    /** Delivers the waiting and all later items, until the returned function is called. */
    open(next: (item: Item) => void): () => void {
      listener = next;
      for (const item of waiting.splice(0)) next(item);
      return () => {
        if (listener === next) listener = undefined;
      };
    },
  };
}
