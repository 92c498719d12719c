/**
 * How many milliseconds must pass after a scroll, and after a press, before the page counts as
 * idle.
 */
const AFTER_SCROLL = 200;
const AFTER_PRESS = 500;

let restsFrom = Number.NEGATIVE_INFINITY;
const moveFor = (length: number) => () => {
  restsFrom = Math.max(restsFrom, performance.now() + length);
};
const everywhere = { capture: true, passive: true };
document.addEventListener("scroll", moveFor(AFTER_SCROLL), everywhere);
document.addEventListener("pointerdown", moveFor(AFTER_PRESS), everywhere);

const leftUntilRest = () => restsFrom - performance.now();

/** Whether the page is idle, which means that it is neither scrolling nor handling a press. */
export const isAtRest = () => leftUntilRest() <= 0;

const waiting = new Set<() => void>();

function look() {
  if (!isAtRest()) {
    setTimeout(look, leftUntilRest());
    return;
  }
  const works = [...waiting];
  waiting.clear();
  for (const work of works) work();
}

/** Runs the work once the page is idle, and returns a function that cancels it. */
export function whenAtRest(work: () => void): () => void {
  // Each idle callback gets its own wrapper function, so that one that is queued twice also runs
  // twice.
  const entry = () => work();
  waiting.add(entry);
  if (isAtRest() || waiting.size === 1) look();
  return () => waiting.delete(entry);
}

/** Pauses an animation while the page scrolls, because it would slow down every frame. */
export function pauseWhileScrolling(movement: Animation): () => void {
  let stopWaiting: (() => void) | undefined;
  const pause = () => {
    if (stopWaiting) return;
    movement.pause();
    stopWaiting = whenAtRest(() => {
      stopWaiting = undefined;
      movement.play();
    });
  };
  document.addEventListener("scroll", pause, everywhere);
  return () => {
    document.removeEventListener("scroll", pause, everywhere);
    stopWaiting?.();
  };
}
