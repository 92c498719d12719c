/** A key-value store for strings. Every operation rejects when the storage fails. */
export type TextStore = {
  get(key: string): Promise<string | undefined>;
  set(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
};

/** A key-value store for strings of any size. Other browser tabs may write to the same store. */
export type KeyValueStore = TextStore & {
  /** Atomically replaces the stored string with the result of `change`. */
  update(key: string, change: (text: string | undefined) => string): Promise<void>;
};
