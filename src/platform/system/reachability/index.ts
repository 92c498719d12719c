import type { Reachability } from "./types";

/** Tells the present state at once and each change after it. */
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
