/** Texts by key. Every operation rejects when the storage refuses it. */
export type TextStore = {
  get(key: string): Promise<string | undefined>;
  set(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
};

/** Texts of any size, which other tabs may write as well. */
export type KeyValueStore = TextStore & {
  /** Replaces the text by what `change` makes of it; nobody else writes in between. */
  update(key: string, change: (text: string | undefined) => string): Promise<void>;
};
