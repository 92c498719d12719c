/** Texts of any size by key. Every operation rejects when the storage refuses it. */
export type KeyValueStore = {
  get(key: string): Promise<string | undefined>;
  set(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
};
