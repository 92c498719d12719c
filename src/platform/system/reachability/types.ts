/** The device's network state. An unknown state counts as offline. */
export type Reachability = { readonly connected: boolean; readonly internetReachable: boolean };
