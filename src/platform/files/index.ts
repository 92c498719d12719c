/*
 * Imitates a file system on the browser's "files" store, where folders exist only as the
 * beginnings of keys. Listing, checking and removing therefore work on key ranges, and a folder is
 * gone once no key lies below it.
 */
import { inStore } from "../databaseDriver/browserStorage";
import type { Files } from "./types";

/** A browser has no folders: a file is a text whose key is its path. */
function below(folder: string): IDBKeyRange {
  // "0" follows "/" in the key order, so for "/a" this covers "/a/b" but neither "/a" itself nor
  // "/ab".
  return IDBKeyRange.bound(`${folder}/`, `${folder}0`, false, true);
}

export const files: Files = {
  documentsPath: "/documents",

  list: (folder) =>
    inStore("files", "readonly", (store) => {
      const request = store.getAllKeys(below(folder));
      return () => {
        // For the folder "/a", the keys "/a/b/1" and "/a/b/2" both give "b", which the set then
        // reduces to one.
        const names = request.result.map(
          (path) =>
            String(path)
              .slice(folder.length + 1)
              .split("/")[0] ?? "",
        );
        return [...new Set(names)];
      };
    }),

  exists: (path) =>
    inStore("files", "readonly", (store) => {
      const file = store.count(path);
      const inFolder = store.count(below(path));
      return () => file.result + inFolder.result > 0;
    }),

  remove: (path) =>
    inStore("files", "readwrite", (store) => {
      store.delete(path);
      store.delete(below(path));
      return () => {};
    }),

  appendText: (path, text) =>
    inStore("files", "readwrite", (store) => {
      const request = store.get(path);
      // Reading and writing share one transaction, so appends can't overwrite each other; a
      // missing file starts empty.
      request.onsuccess = () => store.put((request.result ?? "") + text, path);
      return () => {};
    }),
};
