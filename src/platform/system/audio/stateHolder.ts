import { createListeners } from "../listeners";
import { PlaybackState } from "./types";

/** Holds the playback state and notifies listeners when it changes. */
export function createStateHolder() {
  const listeners = createListeners<[PlaybackState]>();
  let state: PlaybackState = PlaybackState.STATE_NONE;
  return {
    getState: () => state,
    setState(next: PlaybackState): void {
      if (next === state) return;
      state = next;
      listeners.tell(next);
    },
    onStateChange: listeners.add,
  };
}
