import type { AppState } from "./types";

export function getAppState(): AppState {
  return document.visibilityState === "visible" ? "active" : "background";
}

export function onAppStateChange(listener: (state: AppState) => void): () => void {
  const tell = () => listener(getAppState());
  document.addEventListener("visibilitychange", tell);
  return () => document.removeEventListener("visibilitychange", tell);
}
