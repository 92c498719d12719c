import { Platform } from "react-native";

/**
 * Runs `work` once React has no urgent render left, and returns a function that cancels it.
 * Transitions and scrolling run on the UI thread, so `work` need not wait for them to finish.
 */
export function afterInteractions(work: () => void): () => void {
  const handle = requestIdleCallback(() => work());
  return () => cancelIdleCallback(handle);
}

export const afterTransition = afterInteractions;

export const whenAtRest = afterInteractions;

/**
 * Runs `work` once the views that React has just rendered are in their place. Android would scroll a list
 * before that, and then move it once more along with its first visible row. The views can miss one frame.
 */
export const afterMount = (work: () => void): void => {
  if (Platform.OS === "ios") work();
  else requestAnimationFrame(() => requestAnimationFrame(work));
};
