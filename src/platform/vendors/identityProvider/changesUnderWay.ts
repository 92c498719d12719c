let count = 0;
let waiting: (() => void)[] = [];

/** Registers a pending write request and returns the function to call when it settles. */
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

/** Resolves once no write request is pending. A reload waits for this, so no change is lost. */
export const afterChanges = (): Promise<void> =>
  count ? new Promise((resolve) => waiting.push(resolve)) : Promise.resolve();
