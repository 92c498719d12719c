/** A row's id is its type, "/" and its key; its value is a JSON text. */
export type Row = readonly [id: string, value: string];

/** What the object database needs of the storage below it. Each operation is all or nothing. */
export type DatabaseDriver = {
  /** Shows each row that exists to `visit`, and then the rows whose ids that gives. */
  read(
    ids: readonly string[],
    visit: (id: string, value: string) => readonly string[],
  ): Promise<void>;
  /** Replaces rows of the same id; resolves once the rows are stored for good. */
  put(rows: readonly Row[]): Promise<void>;
  remove(ids: readonly string[]): Promise<void>;
  /** The next rows of a type after the given id, in the order of their ids. */
  page(type: string, after: string | undefined, size: number): Promise<Row[]>;
  /** Removes the rows of one type, or all. */
  clear(type?: string): Promise<void>;
  /** Tells which rows another tab has changed; nothing given means all of them. */
  onChangeElsewhere(listener: (ids: readonly string[] | undefined) => void): void;
};
