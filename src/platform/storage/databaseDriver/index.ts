import { answer, changeStore, isNewStorage, readStore } from "./browserStorage";
import type { DatabaseDriver, Row } from "./types";

/** The range of all ids that start with the type and "/"; "0" is the character after "/". */
function idsOf(type: string, after = `${type}/`): IDBKeyRange {
  return IDBKeyRange.bound(after, `${type}0`, true, true);
}

const tabs = globalThis.BroadcastChannel ? new BroadcastChannel("objects") : undefined;

/** Whether any tab has written to the database during this run. */
let isWritten = false;
tabs?.addEventListener("message", () => {
  isWritten = true;
});

export const databaseDriver: DatabaseDriver = {
  async read(ids, visit) {
    // On a first visit the database is empty, so the home page's hundreds of reads are skipped.
    if ((await isNewStorage()) && !isWritten) return;
    await readStore("objects", async (store) => {
      const readAll = (wanted: readonly string[]): Promise<unknown> =>
        Promise.all(
          wanted.map(async (id) => {
            const value = await answer(store.get(id));
            if (value !== undefined) await readAll(visit(id, value));
          }),
        );
      await readAll(ids);
    });
  },

  async put(rows) {
    isWritten = true;
    await changeStore("objects", (store) => {
      for (const [id, value] of rows) store.put(value, id);
    });
    tabs?.postMessage(rows.map(([id]) => id));
  },

  async remove(ids) {
    await changeStore("objects", (store) => {
      for (const id of ids) store.delete(id);
    });
    tabs?.postMessage(ids);
  },

  page: (type, after, size) =>
    readStore("objects", async (store) => {
      const range = idsOf(type, after);
      const [ids, values] = await Promise.all([
        answer(store.getAllKeys(range, size)),
        answer(store.getAll(range, size)),
      ]);
      return ids.map((id, index): Row => [String(id), values[index]]);
    }),

  async clear(type) {
    await changeStore("objects", (store) => {
      if (type) store.delete(idsOf(type));
      else store.clear();
    });
    tabs?.postMessage(undefined);
  },

  onChangeElsewhere(listener) {
    tabs?.addEventListener("message", ({ data }) => listener(data));
  },
};
