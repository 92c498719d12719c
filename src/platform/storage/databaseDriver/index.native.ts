import { createDatabase } from "../createDatabase";
import type { DatabaseDriver, Row } from "./types";

const callDatabase = createDatabase(
  "objects.db",
  `PRAGMA journal_mode = WAL;
   CREATE TABLE IF NOT EXISTS objects (id TEXT PRIMARY KEY, value TEXT) WITHOUT ROWID;`,
);

/** The deleted rows, which tell what a reader has read, would otherwise stay in the files. */
const ERASE_ALL = "DELETE FROM objects; VACUUM; PRAGMA wal_checkpoint(TRUNCATE);";

// Each operation is a single SQL statement, which makes it atomic. Several rows are passed to the
// statement as one JSON array.
async function run(sql: string, ...values: string[]): Promise<void> {
  await callDatabase((database) => database.runAsync(sql, values));
}

async function rows(sql: string, ...values: (string | number)[]): Promise<Row[]> {
  const found = await callDatabase((database) =>
    database.getAllAsync<{ id: string; value: string }>(sql, values),
  );
  return found.map(({ id, value }) => [id, value]);
}

export const databaseDriver: DatabaseDriver = {
  async read(ids, visit) {
    let next = ids;
    while (next.length > 0) {
      const found = await rows(
        "SELECT id, value FROM objects WHERE id IN (SELECT value FROM json_each(?))",
        JSON.stringify(next),
      );
      next = found.flatMap(([id, value]) => visit(id, value));
    }
  },
  put: (given) =>
    run(
      `INSERT OR REPLACE INTO objects (id, value)
       SELECT json_extract(value, '$[0]'), json_extract(value, '$[1]') FROM json_each(?)`,
      JSON.stringify(given),
    ),
  remove: (ids) =>
    run("DELETE FROM objects WHERE id IN (SELECT value FROM json_each(?))", JSON.stringify(ids)),
  page: (type, after, size) =>
    rows(
      "SELECT id, value FROM objects WHERE id > ? AND id < ? ORDER BY id LIMIT ?",
      after ?? `${type}/`,
      `${type}0`,
      size,
    ),
  clear: (type) =>
    type
      ? run("DELETE FROM objects WHERE id > ? AND id < ?", `${type}/`, `${type}0`)
      : callDatabase((database) => database.execAsync(ERASE_ALL)),
  getPath: () => callDatabase(async ({ databasePath }) => databasePath),
  onChangeElsewhere() {
    // On iOS and Android there are no other browser tabs that could change the database.
  },
};
