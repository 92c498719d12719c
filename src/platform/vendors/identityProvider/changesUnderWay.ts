let count = 0;
let waiting: (() => void)[] = [];

/**
 * Counts a request that changes data on the server as pending, until the returned function is
 * called.
 */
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

/**
 * Resolves once no request that changes server data is pending. The app waits for this before it
 * reloads the page, because a reload would abort those requests.
 */
export const afterChanges = (): Promise<void> =>
  count ? new Promise((resolve) => waiting.push(resolve)) : Promise.resolve();
