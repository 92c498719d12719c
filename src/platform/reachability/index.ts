import type { Reachability } from "./types";

export function getReachability(): Reachability {
  return { connected: navigator.onLine, internetReachable: navigator.onLine };
}

/** Tells the present state at once and each change after it. */
export function onReachabilityChange(listener: (state: Reachability) => void): () => void {
  const tell = () => listener(getReachability());
  window.addEventListener("online", tell);
  window.addEventListener("offline", tell);
  tell();
  return () => {
    window.removeEventListener("online", tell);
    window.removeEventListener("offline", tell);
  };
}
