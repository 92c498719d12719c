/** Milliseconds without scrolling after which a page counts as at rest. */
const REST = 150;

/** Where the reader is: what they see first, how far from the scroller's top, at which position. */
type Place = { anchor: Element; top: number; scrollTop: number };

const topIn = (scroller: Element, element: Element) =>
  element.getBoundingClientRect().top - scroller.getBoundingClientRect().top;

function findPlace(scroller: Element): Place | undefined {
  const { scrollTop } = scroller;
  const { left, top, width } = scroller.getBoundingClientRect();
  const anchor = document.elementFromPoint(left + width / 2, top + 1);
  // At the very top what comes in above is news.
  if (!scrollTop || !anchor || anchor === scroller || !scroller.contains(anchor)) return undefined;
  return { anchor, top: topIn(scroller, anchor), scrollTop };
}

/**
 * Scrolls along when something above the reader's place comes, goes or changes its height. Most
 * browsers do so themselves, but none while another screen covers the page.
 */
export function anchorScrolling(): void {
  const isBuiltIn = CSS.supports("overflow-anchor", "auto");
  const places = new WeakMap<Element, Place | undefined>();
  const covered = new WeakSet<Element>();

  const observer = new ResizeObserver((entries) => {
    for (const { target, contentRect } of entries) {
      if (!contentRect.height) {
        covered.add(target);
        continue;
      }
      const isBack = covered.delete(target);
      const scroller = target.parentElement as Element;
      const place = places.get(scroller);
      if (!place?.anchor.isConnected || (isBuiltIn && !isBack)) continue;
      // What has been scrolled since is no reason to scroll back.
      const scrolled = isBack ? 0 : scroller.scrollTop - place.scrollTop;
      const moved = topIn(scroller, place.anchor) - place.top + scrolled;
      place.scrollTop += moved;
      if (moved) scroller.scrollTop += moved;
    }
  });
  const remember = (scroller: Element) => {
    if (!scroller.firstElementChild) return;
    places.set(scroller, findPlace(scroller));
    observer.observe(scroller.firstElementChild);
  };
  let timer: ReturnType<typeof setTimeout> | undefined;
  const onScroll = ({ target }: Event) => {
    if (!(target instanceof Element)) return;
    places.delete(target);
    clearTimeout(timer);
    // To look for the place costs time, of which a page that soon moves on has none to spare.
    if (isBuiltIn) timer = setTimeout(remember, REST, target);
    else remember(target);
  };
  document.addEventListener("scroll", onScroll, { capture: true, passive: true });
}
