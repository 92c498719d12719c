import { onReachabilityChange } from ".";

/** Calls back when the device goes from connected to disconnected. */
export function onNetworkLoss(callback: () => void): () => void {
  let wasConnected = false;
  return onReachabilityChange((isConnected) => {
    if (wasConnected && !isConnected) callback();
    wasConnected = isConnected;
  });
}
