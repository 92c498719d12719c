import type { SQLiteDatabase } from "expo-sqlite";
import { createDatabase } from "../createDatabase";
import type { KeyValueStore } from "./types";

// `secure_delete` overwrites what is replaced or removed at once, in case the app ends before
// `eraseRemovedTexts`, or the device is too full for it.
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

/**
 * Writes the file anew, without the copies of former texts that SQLite has left there while it
 * rearranged its rows. The device gets their space back.
 */
export const eraseRemovedTexts = (): Promise<void> =>
  callDatabase((database) => database.execAsync("VACUUM"));
