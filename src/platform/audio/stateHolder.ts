import type { AudioState } from "./types";

/** Keeps the state and tells each real change. */
export function createStateHolder() {
  const listeners = new Set<(state: AudioState) => void>();
  let state: AudioState = "none";
  return {
    getState: () => state,
    setState(next: AudioState): void {
      if (next === state) return;
      state = next;
      for (const listener of listeners) listener(next);
    },
    onStateChange(listener: (state: AudioState) => void): () => void {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}
