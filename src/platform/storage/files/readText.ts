import { textsIn } from "../databaseDriver/browserStorage";

/** A file of the browser build; undefined when there is none. */
export const readText = textsIn("files").get;
