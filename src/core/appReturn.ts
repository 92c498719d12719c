import { focusManager } from "@tanstack/react-query";
import { onAppStateChange } from "@/platform/system/appState";

/** What is younger than this many milliseconds is not fetched again when the reader comes back. */
const FRESH = 60_000;

let returnedAt = 0;

/**
 * Tells TanStack Query when the app goes to the background and comes back. Its own listener would
 * report each return in the browser a second time, and none on a device.
 */
export function followAppReturns(): void {
  focusManager.setEventListener((report) =>
    onAppStateChange((state) => {
      const isActive = state === "active";
      if (isActive) returnedAt = Date.now();
      report(isActive);
    }),
  );
}

/**
 * Whether content that was fetched at this time was outdated when the reader last came back to the
 * app. Phones and browser tabs keep an app open for days. Content that is polled, such as quotes, is
 * outdated after its polling interval in milliseconds.
 */
export const isFromBeforeReturn = (fetchedAt: number, interval = FRESH): boolean =>
  returnedAt - fetchedAt >= Math.min(interval, FRESH);
