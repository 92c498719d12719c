import { onlineManager } from "@tanstack/react-query";
import { getAppState, onAppStateChange } from "@/platform/system/appState";

/** The delay in milliseconds before a failed import is retried. It doubles after each retry. */
const FIRST_PAUSE = 2000;
const LONGEST_PAUSE = 5 * 60_000;

/**
 * Waits until the time is over, the network returns or the reader comes back to the app, but never
 * ends while the app is hidden.
 */
const pauseFor = (duration: number) =>
  new Promise<void>((resolve) => {
    const end = () => {
      if (getAppState() !== "active") return;
      clearTimeout(timer);
      for (const stop of stops) stop();
      resolve();
    };
    const timer = setTimeout(end, duration);
    const stops = [onAppStateChange(end), onlineManager.subscribe((isOnline) => isOnline && end())];
  });

/**
 * Imports lazy code, and retries until it succeeds, as after a lost network. The retries become
 * rarer, because a new release may have dropped the code's file for good.
 */
export async function untilImported<Code>(load: () => Promise<Code>): Promise<Code> {
  for (let pause = FIRST_PAUSE; ; pause = Math.min(2 * pause, LONGEST_PAUSE)) {
    try {
      return await load();
    } catch {
      await pauseFor(pause);
    }
  }
}
