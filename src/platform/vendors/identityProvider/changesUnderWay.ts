let count = 0;
let waiting: (() => void)[] = [];

/** A change has been sent; gives what is to be called when its answer is there. */
export function beginChange(): () => void {
  count++;
  return () => {
    count--;
    if (count) return;
    const ready = waiting;
    waiting = [];
    for (const go of ready) go();
  };
}

/** Whoever ends the page waits for this: it would cut off what the reader has just saved. */
export const afterChanges = (): Promise<void> =>
  count ? new Promise((resolve) => waiting.push(resolve)) : Promise.resolve();
