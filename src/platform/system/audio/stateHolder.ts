import { createListeners } from "../listeners";
import type { AudioState } from "./types";

/** Keeps the state and tells each real change. */
export function createStateHolder() {
  const listeners = createListeners<[AudioState]>();
  let state: AudioState = "none";
  return {
    getState: () => state,
    setState(next: AudioState): void {
      if (next === state) return;
      state = next;
      listeners.tell(next);
    },
    onStateChange: listeners.add,
  };
}
