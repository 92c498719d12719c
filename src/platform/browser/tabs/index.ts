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

/** Runs a task that only one of the app's tabs may run at a time. The other tabs wait. */
export const inOneTab = (name: string, task: () => Promise<void>): Promise<void> =>
  navigator.locks ? navigator.locks.request(name, task) : task();
