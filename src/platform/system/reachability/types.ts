/** An unknown network state counts as offline. */
export type Reachability = { readonly connected: boolean; readonly internetReachable: boolean };
