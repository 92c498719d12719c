export { whenAtRest } from "../../browser/idle";

/**
 * Runs a callback after the next frame and returns a function that cancels it. It does not wait for
 * the browser to be idle, because that can take long while images load.
 */
export function afterInteractions(work: () => void): () => void {
  let timer: ReturnType<typeof setTimeout>;
  const start = () => {
    timer = setTimeout(work, 0);
  };
  // A hidden browser tab gets no animation frames, so the work is scheduled without waiting for
  // one.
  if (document.hidden) {
    start();
    return () => clearTimeout(timer);
  }
  const frame = requestAnimationFrame(start);
  return () => {
    cancelAnimationFrame(frame);
    clearTimeout(timer);
  };
}

/** Runs the callback immediately, because screens open without a transition in the browser. */
export function afterTransition(work: () => void): () => void {
  work();
  return () => {};
}

/** Runs the callback immediately, because browsers change the page while React renders. */
export const afterMount = (work: () => void): void => work();
