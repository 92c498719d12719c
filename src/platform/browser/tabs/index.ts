import { getAppState, onAppStateChange } from "../../system/appState";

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
 * Runs a task that only one of the app's tabs may run at a time. The other tabs wait, but no longer
 * than `patience` milliseconds: a phone may have suspended the tab whose turn it is.
 */
export async function inOneTab<Result>(
  name: string,
  task: () => Promise<Result>,
  patience?: number,
): Promise<Result> {
  if (!navigator.locks) return task();
  const wait = new AbortController();
  const timer = patience && setTimeout(() => wait.abort(), patience);
  const takeTurn = () => {
    clearTimeout(timer);
    return task();
  };
  return navigator.locks.request(name, { signal: wait.signal }, takeTurn).catch((error) => {
    if (wait.signal.aborted) return task();
    throw error;
  });
}
