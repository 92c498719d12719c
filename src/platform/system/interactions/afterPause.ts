/**
 * Debounces `work`: it runs once the returned `touch` function has not been called for `pause`
 * milliseconds. One timer is reused, because a timer per scroll event would slow down scrolling.
 */
export function afterPause(pause: number, work: () => void) {
  let touched = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const wait = (length: number) => {
    timer = setTimeout(look, length);
  };
  function look() {
    const left = touched + pause - performance.now();
    if (left > 0) {
      wait(left);
      return;
    }
    timer = undefined;
    work();
  }
  return {
    touch() {
      touched = performance.now();
      if (timer === undefined) wait(pause);
    },
    stop() {
      clearTimeout(timer);
      timer = undefined;
    },
  };
}
