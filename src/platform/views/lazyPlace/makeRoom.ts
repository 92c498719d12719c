import { isAtRest, whenAtRest } from "../../browser/idle";

/** Returns the nearest ancestor that has been scrolled. */
function findScrolled(room: Element): Element | null {
  let page = room.parentElement;
  while (page && !page.scrollTop) page = page.parentElement;
  return page;
}

function isInUpperHalf(room: Element, page: Element): boolean {
  const distance = room.getBoundingClientRect().top - page.getBoundingClientRect().top;
  return distance >= 0 && distance < page.clientHeight / 2;
}

/**
 * Resizes a placeholder when its lazily mounted content appears or disappears. If the placeholder
 * is in the upper half of the viewport, the reader is probably reading the text below it, so the
 * scroll position is adjusted to keep that text in place.
 */
export function makeRoom(content: HTMLElement): () => void {
  const room = content.parentElement as HTMLElement;
  let frame = 0;
  let stopWaiting: (() => void) | undefined;

  const fit = () => {
    // An element has no width while another screen covers its page, so it cannot be measured.
    if (!content.offsetWidth) return;
    const height = content.offsetHeight;
    // The scroll position is corrected only when lazily mounted content appears or disappears, not
    // when it is resized.
    const page = !height === !room.offsetHeight ? null : findScrolled(room);
    const isBelowRead = page && isInUpperHalf(room, page);
    if (isBelowRead && !isAtRest()) {
      // Setting the scroll position now would interrupt the reader's scrolling.
      stopWaiting = whenAtRest(fit);
      return;
    }
    const { bottom } = room.getBoundingClientRect();
    // `minHeight` stops the placeholder from collapsing as soon as its content unmounts, before the
    // scroll position can be corrected.
    const open = { height: "auto", minHeight: `${height}px`, overflow: "visible" };
    Object.assign(room.style, height ? open : { height: "", minHeight: "", overflow: "" });
    if (!isBelowRead) return;
    page.scrollTop += room.getBoundingClientRect().bottom - bottom;
    // The browser reports this scroll too late for another placeholder that opens at the same moment.
    page.dispatchEvent(new Event("scroll"));
  };
  const stop = () => {
    cancelAnimationFrame(frame);
    stopWaiting?.();
  };
  const observer = new ResizeObserver(() => {
    stop();
    frame = requestAnimationFrame(fit);
  });
  observer.observe(content);
  return () => {
    observer.disconnect();
    stop();
  };
}
