import { textsIn } from "../databaseDriver/browserStorage";
import type { KeyValueStore } from "./types";

// Not localStorage: that holds about 5 MB.
export const keyValueStore: KeyValueStore = textsIn("texts");
