import { isAtRest, whenAtRest } from "../../browser/idle";

/** The nearest page around it that has been scrolled. */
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
 * Opens the room around the content when there is some, and closes it when that has gone. Browsers
 * hold on to the text above, as long as some is in sight. But whoever has scrolled the room into the
 * upper half of the page reads what is below: then that stays, and the text above moves.
 */
export function makeRoom(content: HTMLElement): () => void {
  const room = content.parentElement as HTMLElement;
  let frame = 0;
  let stopWaiting: (() => void) | undefined;

  const fit = () => {
    // A covered page has no sizes.
    if (!content.offsetWidth) return;
    const height = content.offsetHeight;
    // What only changes its height may be what is read.
    const page = !height === !room.offsetHeight ? null : findScrolled(room);
    const isBelowRead = page && isInUpperHalf(room, page);
    if (isBelowRead && !isAtRest()) {
      // A new position would break off the reader's own scrolling.
      stopWaiting = whenAtRest(fit);
      return;
    }
    const { bottom } = room.getBoundingClientRect();
    // What goes leaves its room open until it is closed here.
    const open = { height: "auto", minHeight: `${height}px`, overflow: "visible" };
    Object.assign(room.style, height ? open : { height: "", minHeight: "", overflow: "" });
    if (isBelowRead) page.scrollTop += room.getBoundingClientRect().bottom - bottom;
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
