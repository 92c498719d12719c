/** Whether a drag starts inside a scrollable element. */
export function startsInScroller(target: unknown, _isModal: boolean): boolean {
  let element = target instanceof Element ? target : null;
  while (element) {
    const { overflowY } = getComputedStyle(element);
    const scrolls = overflowY === "auto" || overflowY === "scroll";
    if (scrolls && element.scrollHeight > element.clientHeight) return true;
    element = element.parentElement;
  }
  return false;
}
