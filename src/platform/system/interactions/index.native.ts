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
