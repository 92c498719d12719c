/**
 * A key-value store for strings of any size. Every operation rejects when the storage fails. Other
 * browser tabs may write to the same store.
 */
export type KeyValueStore = {
  get(key: string): Promise<string | undefined>;
  set(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
  /** Atomically replaces the stored string with the result of `change`. */
  update(key: string, change: (text: string | undefined) => string): Promise<void>;
};
