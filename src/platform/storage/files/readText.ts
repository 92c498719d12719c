import { textsIn } from "../databaseDriver/browserStorage";

/** Reads a file from IndexedDB, or resolves to undefined if it does not exist. */
export const readText = textsIn("files").get;
