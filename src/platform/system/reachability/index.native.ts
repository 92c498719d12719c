import NetInfo from "@react-native-community/netinfo";
import type { Reachability } from "./types";

/** Tells the present state as soon as it is known and each change after it. */
export function onReachabilityChange(listener: (state: Reachability) => void): () => void {
  return NetInfo.addEventListener(({ isConnected, isInternetReachable }) =>
    listener({ connected: isConnected === true, internetReachable: isInternetReachable === true }),
  );
}
