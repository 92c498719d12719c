/** Milliseconds without scrolling after which the page counts as at rest. */
const REST = 200;

let lastScroll = Number.NEGATIVE_INFINITY;
const noteScroll = () => {
  lastScroll = performance.now();
};
document.addEventListener("scroll", noteScroll, { capture: true, passive: true });

const leftUntilRest = () => lastScroll + REST - performance.now();

/** While the page moves, each frame is needed for that. */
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
