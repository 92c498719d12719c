/** A browser knows whether it is online without asking a server. */
export function setHealthCheck(_address: string): void {}

/** Reports whether the device has a network, immediately and after every change. */
export function onReachabilityChange(listener: (isConnected: boolean) => void): () => void {
  const tell = () => listener(navigator.onLine);
  window.addEventListener("online", tell);
  window.addEventListener("offline", tell);
  tell();
  return () => {
    window.removeEventListener("online", tell);
    window.removeEventListener("offline", tell);
  };
}
