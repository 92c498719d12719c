/*
 * Reads and writes rows in the browser's "objects" store, each operation in one call of inStore,
 * and tells the app's other tabs what changed. A message goes out only after the write has been
 * awaited, so a failed write announces nothing.
 */
import { inStore } from "./browserStorage";
import type { DatabaseDriver, Row } from "./types";

const nothing = () => {};

/** All ids that begin with the type and "/"; "0" is the sign after "/". */
function idsOf(type: string, after = `${type}/`): IDBKeyRange {
  // Both ends are excluded: for type "a", "a/1" lies inside, while "a/" and "ab/1" lie outside.
  // Passing the last id of a page as `after` starts the next page behind it.
  return IDBKeyRange.bound(after, `${type}0`, true, true);
}

const tabs = globalThis.BroadcastChannel ? new BroadcastChannel("objects") : undefined;

export const databaseDriver: DatabaseDriver = {
  read: (ids, visit) =>
    inStore("objects", "readonly", (store) => {
      const get = (id: string) => {
        const request = store.get(id);
        request.onsuccess = () => {
          // The ids that visit returns are read in turn, within the same transaction; reading ends
          // when it returns none. Missing ids are skipped.
          if (request.result !== undefined) visit(id, request.result).forEach(get);
        };
      };
      ids.forEach(get);
      return nothing;
    }),

  async put(rows) {
    await inStore("objects", "readwrite", (store) => {
      for (const [id, value] of rows) store.put(value, id);
      return nothing;
    });
    tabs?.postMessage(rows.map(([id]) => id));
  },

  async remove(ids) {
    await inStore("objects", "readwrite", (store) => {
      for (const id of ids) store.delete(id);
      return nothing;
    });
    tabs?.postMessage(ids);
  },

  page: (type, after, size) =>
    inStore("objects", "readonly", (store) => {
      const range = idsOf(type, after);
      // Keys and values come from the same range and size in one transaction, so equal indexes
      // belong together.
      const ids = store.getAllKeys(range, size);
      const values = store.getAll(range, size);
      return () => ids.result.map((id, index): Row => [String(id), values.result[index]]);
    }),

  async clear(type) {
    await inStore("objects", "readwrite", (store) => {
      if (type) store.delete(idsOf(type));
      else store.clear();
      return nothing;
    });
    // Without a list of ids, even when only one type was cleared.
    tabs?.postMessage(undefined);
  },

  onChangeElsewhere(listener) {
    tabs?.addEventListener("message", ({ data }) => listener(data));
  },
};
