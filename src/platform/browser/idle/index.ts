/** Milliseconds after scrolling, and after a press and what it opens, from which the page is at rest. */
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

/** While the page moves or opens another one, each frame is needed for that. */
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

/** Does the work as soon as nothing scrolls any more; gives what calls it off. */
export function whenAtRest(work: () => void): () => void {
  // Each has its own entry, also when two are the same.
  const entry = () => work();
  waiting.add(entry);
  if (isAtRest() || waiting.size === 1) look();
  return () => waiting.delete(entry);
}

/** Each frame in which the page scrolls would also have to move what moves on it by itself. */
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
