import { changeStore, textsIn } from "../databaseDriver/browserStorage";
import type { Files } from "./types";

/** A browser has no folders: a file is a text whose key is its path. */
function below(folder: string): IDBKeyRange {
  return IDBKeyRange.bound(`${folder}/`, `${folder}0`, false, true);
}

export const files: Files = {
  documentsPath: "/documents",

  remove: (path) =>
    changeStore("files", (store) => {
      store.delete(path);
      store.delete(below(path));
    }),

  appendText: (path, text) => textsIn("files").update(path, (before = "") => before + text),
};
