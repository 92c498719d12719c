import { textsIn } from "../databaseDriver/browserStorage";
import type { KeyValueStore } from "../keyValueStore/types";

/** Secrets by key, in the place that the platform has for them. */
export const tokenStore: KeyValueStore = textsIn("secrets");
