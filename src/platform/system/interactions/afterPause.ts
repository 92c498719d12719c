/**
 * Does the work once `touch` has not been called for so many milliseconds. One timer serves any
 * number of calls: a new one for each scrolled frame would take time from it.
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
