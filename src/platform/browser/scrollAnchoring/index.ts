import { afterPause } from "../../system/interactions/afterPause";

/** Milliseconds without scrolling after which a page counts as at rest. */
const REST = 150;

/**
 * The scroll anchor is the first visible element. It is stored with its distance from the top of
 * the scroll container and with the scroll position at that time.
 */
type Place = { anchor: Element; edge: "top" | "bottom"; distance: number; position: number };

const distanceOf = (scroller: Element, { anchor, edge }: Pick<Place, "anchor" | "edge">) =>
  anchor.getBoundingClientRect()[edge] - scroller.getBoundingClientRect().top;

function findPlace(scroller: Element): Omit<Place, "position"> | undefined {
  const { left, top, width, bottom } = scroller.getBoundingClientRect();
  let anchor = document.elementFromPoint(left + width / 2, top + 1);
  // A page that is scrolled to the top gets no scroll anchor, so that content inserted at the top
  // becomes visible.
  if (!scroller.scrollTop || !anchor || anchor === scroller || !scroller.contains(anchor))
    return undefined;
  // If the scroll anchor element ends inside the viewport, its bottom edge is held in place, so
  // that the text below it does not move when the element grows.
  const edge = anchor.getBoundingClientRect().bottom < bottom ? "bottom" : "top";
  // The last element of a container may soon be replaced, so the container is the safer scroll
  // anchor.
  const content = scroller.firstElementChild;
  while (edge === "bottom" && anchor !== content) {
    const parent: Element | null = anchor.parentElement;
    if (!parent || parent === content || parent.lastElementChild !== anchor) break;
    anchor = parent;
  }
  return { anchor, edge, distance: distanceOf(scroller, { anchor, edge }) };
}

const places = new WeakMap<Element, Place | undefined>();

/** Call this after scrolling to where a new layout has put the text, or the page would move twice. */
export function forgetPlace(scroller: Element): void {
  places.delete(scroller);
}

/**
 * Adjusts the scroll position when content above the viewport changes its height. Most browsers do
 * this themselves, but none does while another screen covers the page.
 */
export function anchorScrolling(): void {
  const isBuiltIn = CSS.supports("overflow-anchor", "auto");
  const covered = new WeakSet<Element>();
  const moving = new WeakSet<Element>();
  const rests = new WeakMap<Element, ReturnType<typeof afterPause>>();
  /**
   * While the reader scrolls, scroll corrections are applied as a CSS transform. This map holds
   * that offset in pixels for each scroll container.
   */
  const shifts = new WeakMap<Element, number>();

  const positionOf = (scroller: Element) => scroller.scrollTop + (shifts.get(scroller) ?? 0);

  const raise = (scroller: Element, shift: number) => {
    shifts.set(scroller, shift);
    const content = scroller.firstElementChild as HTMLElement;
    content.style.transform = shift ? `translateY(${-shift}px)` : "";
  };
  const scrollAlong = (scroller: Element, moved: number) => {
    if (!moving.has(scroller)) {
      scroller.scrollTop += moved;
      return;
    }
    // Setting `scrollTop` would interrupt the reader's scrolling, so a CSS transform moves the
    // content instead.
    raise(scroller, (shifts.get(scroller) ?? 0) + moved);
  };
  const settle = (scroller: Element) => {
    const shift = shifts.get(scroller);
    if (!shift) return;
    raise(scroller, 0);
    scroller.scrollTop += shift;
  };

  const keepPlace = (scroller: Element, isBack: boolean) => {
    const place = places.get(scroller);
    if (!place?.anchor.isConnected) return;
    // The scroll anchor element also moves when the reader scrolls. The scrolled distance is
    // excluded, so that only layout shifts are corrected.
    const scrolled = isBack ? 0 : positionOf(scroller) - place.position;
    const moved = distanceOf(scroller, place) - place.distance + scrolled;
    if (!moved) return;
    scrollAlong(scroller, moved);
    place.position = positionOf(scroller);
    place.distance = distanceOf(scroller, place);
  };

  const observer = new ResizeObserver((entries) => {
    for (const { target, contentRect } of entries) {
      const isCovered = !contentRect.height;
      const isBack = !isCovered && covered.delete(target);
      if (isCovered) covered.add(target);
      else if (isBack || !isBuiltIn) keepPlace(target.parentElement as Element, isBack);
    }
  });
  const remember = (scroller: Element) => {
    if (!scroller.firstElementChild) return;
    const place = findPlace(scroller);
    places.set(scroller, place && { ...place, position: positionOf(scroller) });
    observer.observe(scroller.firstElementChild);
  };
  const onScroll = ({ target }: Event) => {
    if (!(target instanceof Element)) return;
    if (isBuiltIn) {
      places.delete(target);
    } else {
      keepPlace(target, false);
      remember(target);
    }
    moving.add(target);
    let rest = rests.get(target);
    if (!rest) {
      rest = afterPause(REST, () => {
        moving.delete(target);
        settle(target);
        // Finding the scroll anchor is slow, so it is done only once the scrolling has paused.
        if (isBuiltIn) remember(target);
      });
      rests.set(target, rest);
    }
    rest.touch();
  };
  document.addEventListener("scroll", onScroll, { capture: true, passive: true });
}
