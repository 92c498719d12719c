export { whenAtRest } from "../../browser/idle";

/**
 * Runs the work once the running transition has ended, and gives what calls it off. In a browser a
 * page stands with its first frame; idle time, for which pictures compete, is not waited for.
 */
export function afterInteractions(work: () => void): () => void {
  let timer: ReturnType<typeof setTimeout>;
  const start = () => {
    timer = setTimeout(work, 0);
  };
  // A page out of sight has no frames.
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

/** Runs the work once a screen that opens has stopped moving: in a browser it never moves. */
export function afterTransition(work: () => void): () => void {
  work();
  return () => {};
}
