import NetInfo from "@react-native-community/netinfo";

/**
 * Sets the address that iOS devices ask whether the internet is reachable. It must be set before the
 * first listener is added, because the library drops its listeners when it is configured.
 */
export function setHealthCheck(address: string): void {
  NetInfo.configure({ reachabilityUrl: address, reachabilityTest: async () => true });
}

/**
 * Reports whether the device has a network, as soon as it is known and after every change. The
 * outcome of the health check is ignored, because the other services may work without that one.
 */
export function onReachabilityChange(listener: (isConnected: boolean) => void): () => void {
  return NetInfo.addEventListener(({ isConnected }) => listener(isConnected !== false));
}
