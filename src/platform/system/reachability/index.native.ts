import NetInfo from "@react-native-community/netinfo";
import type { Reachability } from "./types";

/** Reports the network state as soon as it is known, and every later change. */
export function onReachabilityChange(listener: (state: Reachability) => void): () => void {
  return NetInfo.addEventListener(({ isConnected, isInternetReachable }) =>
    listener({ connected: isConnected === true, internetReachable: isInternetReachable === true }),
  );
}
