const scrolls = (element: Element) => /auto|scroll/.test(getComputedStyle(element).overflowY);

function scrollerOf(element: Element): Element | undefined {
  let parent = element.parentElement;
  while (parent && !scrolls(parent)) parent = parent.parentElement;
  return parent ?? undefined;
}

/**
 * Scrolls along when something above the reader's window changes its height, in the one browser
 * that does not do so itself. Gives what ends it.
 */
export function keepStill(element: Element): () => void {
  if (CSS.supports("overflow-anchor", "auto")) return () => undefined;
  let height = element.getBoundingClientRect().height;
  const observer = new ResizeObserver(() => {
    const box = element.getBoundingClientRect();
    const grown = box.height - height;
    height = box.height;
    const scroller = grown ? scrollerOf(element) : undefined;
    // Before it grew, all of it lay above the window.
    if (scroller && box.bottom - grown <= scroller.getBoundingClientRect().top)
      scroller.scrollTop += grown;
  });
  observer.observe(element);
  return () => observer.disconnect();
}
