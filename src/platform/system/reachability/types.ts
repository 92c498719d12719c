/** Undetermined counts as offline. */
export type Reachability = { readonly connected: boolean; readonly internetReachable: boolean };
