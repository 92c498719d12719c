import type { SQLiteDatabase } from "expo-sqlite";
import { createDatabase } from "../createDatabase";
import type { KeyValueStore } from "./types";

// Without `secure_delete`, the portfolios of a reader who has logged out would stay in the file until
// SQLite needs their place.
const callDatabase = createDatabase(
  "texts.db",
  `PRAGMA secure_delete = ON;
   CREATE TABLE IF NOT EXISTS storage (key TEXT PRIMARY KEY NOT NULL, value TEXT);`,
);

async function read(database: SQLiteDatabase, key: string): Promise<string | undefined> {
  const row = await database.getFirstAsync<{ value: string }>(
    "SELECT value FROM storage WHERE key = ?",
    key,
  );
  return row?.value;
}

async function write(database: SQLiteDatabase, key: string, text: string): Promise<void> {
  await database.runAsync("INSERT OR REPLACE INTO storage (key, value) VALUES (?, ?)", key, text);
}

export const keyValueStore: KeyValueStore = {
  get: (key) => callDatabase((database) => read(database, key)),
  set: (key, text) => callDatabase((database) => write(database, key, text)),
  update: (key, change) =>
    callDatabase(async (database) => write(database, key, change(await read(database, key)))),
  async remove(key) {
    await callDatabase((database) => database.runAsync("DELETE FROM storage WHERE key = ?", key));
  },
};
