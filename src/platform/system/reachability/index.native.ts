import NetInfo from "@react-native-community/netinfo";
import type { Reachability } from "./types";

/**
 * Sets the address that iOS devices ask whether the internet is reachable. It must be set before the
 * first listener is added, because the library drops its listeners when it is configured.
 */
export function setHealthCheck(address: string): void {
  NetInfo.configure({ reachabilityUrl: address, reachabilityTest: async () => true });
}

/** Reports the network state as soon as it is known, and every later change. */
export function onReachabilityChange(listener: (state: Reachability) => void): () => void {
  return NetInfo.addEventListener(({ isConnected, isInternetReachable }) =>
    listener({ connected: isConnected === true, internetReachable: isInternetReachable === true }),
  );
}
