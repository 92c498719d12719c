import { useEffect, useEffectEvent, useState } from "react";
import { getAppState, onAppStateChange } from "@/platform/system/appState";
import type { AttentionPing } from "../state/trackingActions";

const PERIOD = 5;

function useIsInBackground(): boolean {
  const [isInBackground, setInBackground] = useState(() => getAppState() === "background");
  useEffect(
    () =>
      onAppStateChange((state) => {
        // The app state "inactive" is a brief interruption, such as a phone call, so it does not
        // count as being in the background.
        if (state !== "inactive") setInBackground(state === "background");
      }),
    [],
  );
  return isInBackground;
}

/**
 * Calls back every five seconds while the reader is looking at a page. The reading time restarts
 * when the page shows other content and on every return to the page or the app.
 */
export function useAttentionTimer(
  isActive: boolean,
  record: object | undefined,
  onPing: (attention: Omit<AttentionPing, "scrollPosPct">) => void,
): void {
  const isInBackground = useIsInBackground();
  const ping = useEffectEvent(onPing);
  // biome-ignore lint/correctness/useExhaustiveDependencies: A new `record` restarts the timer.
  useEffect(() => {
    if (!isActive || isInBackground) return;
    let ticks = 0;
    const timer = setInterval(() => {
      ticks += 1;
      if (ticks === 1) return;
      // The first reading time event is sent after ten seconds and reports all ten. Later events
      // report five seconds each.
      const ar = ticks === 2 ? 2 * PERIOD : PERIOD;
      ping({ at: ticks * PERIOD, ar, seqNr: ticks - 1 });
    }, PERIOD * 1000);
    return () => clearInterval(timer);
  }, [isActive, isInBackground, record]);
}
