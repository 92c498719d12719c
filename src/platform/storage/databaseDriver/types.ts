/** A database row. Its id has the form "<type>/<key>", and its value is a JSON string. */
export type Row = readonly [id: string, value: string];

/** The storage backend of the object database. Each operation is atomic. */
export type DatabaseDriver = {
  /**
   * Reads the rows with the given ids and passes each to `visit`. `visit` can return the ids of
   * further rows, which are then read in the same way.
   */
  read(
    ids: readonly string[],
    visit: (id: string, value: string) => readonly string[],
  ): Promise<void>;
  /**
   * Writes database rows, replacing those with the same id, and resolves once they are persisted.
   */
  put(rows: readonly Row[]): Promise<void>;
  remove(ids: readonly string[]): Promise<void>;
  /** Returns up to `size` database rows of one type whose ids sort after `after`, ordered by id. */
  page(type: string, after: string | undefined, size: number): Promise<Row[]>;
  /** Removes the database rows of one type, or all rows if no type is given. */
  clear(type?: string): Promise<void>;
  /** Returns where the database is stored. */
  getPath(): Promise<string>;
  /**
   * Reports the ids of the database rows that another browser tab changed; undefined means all
   * rows.
   */
  onChangeElsewhere(listener: (ids: readonly string[] | undefined) => void): void;
};
