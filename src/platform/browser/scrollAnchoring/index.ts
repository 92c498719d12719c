import { afterPause } from "../../system/interactions/afterPause";

/** Milliseconds without scrolling after which a page counts as at rest. */
const REST = 150;

/** Where the reader is: what they see first, how far from the scroller's top, at which position. */
type Place = { anchor: Element; edge: "top" | "bottom"; distance: number; position: number };

const distanceOf = (scroller: Element, { anchor, edge }: Pick<Place, "anchor" | "edge">) =>
  anchor.getBoundingClientRect()[edge] - scroller.getBoundingClientRect().top;

function findPlace(scroller: Element): Omit<Place, "position"> | undefined {
  const { left, top, width, bottom } = scroller.getBoundingClientRect();
  let anchor = document.elementFromPoint(left + width / 2, top + 1);
  // At the very top what comes in above is news.
  if (!scroller.scrollTop || !anchor || anchor === scroller || !scroller.contains(anchor))
    return undefined;
  // Of what begins out of sight the end stays, and with it the text below.
  const edge = anchor.getBoundingClientRect().bottom < bottom ? "bottom" : "top";
  // What ends with its parent may soon be something else in the same place.
  const content = scroller.firstElementChild;
  while (edge === "bottom" && anchor !== content) {
    const parent: Element | null = anchor.parentElement;
    if (!parent || parent === content || parent.lastElementChild !== anchor) break;
    anchor = parent;
  }
  return { anchor, edge, distance: distanceOf(scroller, { anchor, edge }) };
}

/**
 * Scrolls along when something above the reader's place comes, goes or changes its height. Most
 * browsers do so themselves, but none while another screen covers the page.
 */
export function anchorScrolling(): void {
  const isBuiltIn = CSS.supports("overflow-anchor", "auto");
  const places = new WeakMap<Element, Place | undefined>();
  const covered = new WeakSet<Element>();
  const moving = new WeakSet<Element>();
  const rests = new WeakMap<Element, ReturnType<typeof afterPause>>();
  /** By how much the content of a moving page stands higher than its scroll position says. */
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
    // A new position would break off the reader's own scrolling: the content moves instead.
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
    // What has been scrolled since is no reason to scroll back.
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
        // To look for the place costs time, of which a page that soon moves on has none to spare.
        if (isBuiltIn) remember(target);
      });
      rests.set(target, rest);
    }
    rest.touch();
  };
  document.addEventListener("scroll", onScroll, { capture: true, passive: true });
}
