import type { Reachability } from "./types";

/** A browser knows whether it is online without asking a server. */
export function setHealthCheck(_address: string): void {}

/** Reports the network state immediately, and every later change. */
export function onReachabilityChange(listener: (state: Reachability) => void): () => void {
  const tell = () => listener({ connected: navigator.onLine, internetReachable: navigator.onLine });
  window.addEventListener("online", tell);
  window.addEventListener("offline", tell);
  tell();
  return () => {
    window.removeEventListener("online", tell);
    window.removeEventListener("offline", tell);
  };
}
