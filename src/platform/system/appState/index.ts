import type { AppState } from "./types";

export function getAppState(): AppState {
  return document.visibilityState === "visible" ? "active" : "background";
}

export function onAppStateChange(listener: (state: AppState) => void): () => void {
  const tell = () => listener(getAppState());
  document.addEventListener("visibilitychange", tell);
  return () => document.removeEventListener("visibilitychange", tell);
}

/** The moment to store what must not be lost: the app goes out of sight or is about to end. */
export function onLeave(listener: () => void): void {
  onAppStateChange((state) => state !== "active" && listener());
  // Before a reload or a way to another site the storage has time to answer; later it has none.
  window.addEventListener("beforeunload", listener);
}
