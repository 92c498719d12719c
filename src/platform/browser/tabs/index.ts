import { getAppState, onAppStateChange } from "../../system/appState";
import { getRequestLimit } from "../../vendors/request";

/** After a longer wait than these milliseconds, a tab leaves its request to a later attempt. */
const SHORT_WAIT = 1000;
/** The most milliseconds that a tab needs for the storage before and after its request. */
const STORAGE_TIME = 5000;

/** Lets the app's tabs tell each other that something in their shared storage has changed. */
export function connectTabs(subject: string) {
  const channel = globalThis.BroadcastChannel ? new BroadcastChannel(subject) : undefined;
  return {
    tell: () => channel?.postMessage(subject),
    /**
     * Listens for storage changes in other browser tabs. The listener also runs when this tab
     * becomes visible, because a frozen tab misses messages.
     */
    listen(listener: () => void): void {
      channel?.addEventListener("message", listener);
      onAppStateChange(() => getAppState() === "active" && listener());
    },
  };
}

/**
 * Runs a task that only one of the app's tabs may run at a time. A task that must never run twice at
 * once sends no request if `hasWaited` is true. However many tabs there are, none then waits for
 * more than one request. A tab that keeps the others waiting for longer has been suspended, as
 * phones do, and they go on without it, again one at a time.
 */
export async function inOneTab<Result>(
  name: string,
  task: (hasWaited: boolean) => Promise<Result>,
): Promise<Result> {
  if (!navigator.locks) return task(false);
  const start = Date.now();
  const wait = new AbortController();
  const longestWait = SHORT_WAIT + getRequestLimit() + STORAGE_TIME;
  const timer = setTimeout(() => wait.abort(), longestWait);
  const takeTurn = () => {
    clearTimeout(timer);
    return task(Date.now() - start > SHORT_WAIT);
  };
  return navigator.locks.request(name, { signal: wait.signal }, takeTurn).catch((error) => {
    if (wait.signal.aborted) return inOneTab(`${name}+`, task);
    throw error;
  });
}
