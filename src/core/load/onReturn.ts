import { focusManager, onlineManager } from "@tanstack/react-query";

/**
 * Tells when the reader comes back to the app and when the network returns. The listener is also
 * called, with `false`, when either goes away.
 */
export function onReturn(listener: (isBack: boolean) => void): () => void {
  const stops = [focusManager.subscribe(listener), onlineManager.subscribe(listener)];
  return () => {
    for (const stop of stops) stop();
  };
}
