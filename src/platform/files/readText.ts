import { inStore } from "../databaseDriver/browserStorage";

/** A file of the browser build; undefined when there is none. */
export function readText(path: string): Promise<string | undefined> {
  return inStore("files", "readonly", (store) => {
    const request = store.get(path);
    return () => request.result;
  });
}
