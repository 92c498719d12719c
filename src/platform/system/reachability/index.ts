import type { Reachability } from "./types";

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
