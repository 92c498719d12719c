import { onReachabilityChange } from ".";

/** Calls back when the device loses its connection; one that is not determined yet can't be lost. */
export function onNetworkLoss(callback: () => void): () => void {
  let wasConnected = false;
  return onReachabilityChange(({ connected }) => {
    if (wasConnected && !connected) callback();
    wasConnected = connected;
  });
}
