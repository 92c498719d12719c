import { textsIn } from "../databaseDriver/browserStorage";
import type { KeyValueStore } from "./types";

// IndexedDB is used because localStorage holds only about 5 MB.
export const keyValueStore: KeyValueStore = textsIn("texts");

/** Browsers have no way to do this. */
export async function eraseRemovedTexts(): Promise<void> {}
