import { answer, changeStore, readStore, textsIn } from "../databaseDriver/browserStorage";
import type { Files } from "./types";

/** In the browser, each file is stored as a string in IndexedDB, with its path as the key. */
function below(folder: string): IDBKeyRange {
  return IDBKeyRange.bound(`${folder}/`, `${folder}0`, false, true);
}

export const files: Files = {
  documentsPath: "/documents",

  exists: async (path) => {
    const counts = await readStore("files", (store) =>
      Promise.all([answer(store.count(path)), answer(store.count(below(path)))]),
    );
    return counts.some(Boolean);
  },

  remove: (path) =>
    changeStore("files", (store) => {
      store.delete(path);
      store.delete(below(path));
    }),

  appendText: (path, text) => textsIn("files").update(path, (before = "") => before + text),
};
